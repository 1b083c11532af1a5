/*
 * A cancelled load ends as quietly as a successful one; any other failure raises a snackbar whose
 * Retry dispatches this same thunk afresh, so the offer returns after each failed try.
 */
import { PopupSnackbar } from '@/shared/overlays';
import { getBillPayeesQuietly } from '@/state/actions/payments/billPayee';
import type { Thunk } from '@/state/thunk';

/** Loads the payees, and offers another try where that fails. */
export const loadBillPayees = (): Thunk<Promise<void>> => async dispatch => {
  const outcome = await dispatch(getBillPayeesQuietly());
  if (outcome.ok || outcome.reason === 'cancelled') return;
  PopupSnackbar.show('There was a problem retrieving your payees.', PopupSnackbar.Duration.MEDIUM, {
    text: 'Retry',
    onPress: () => void dispatch(loadBillPayees()),
  });
};
