import { logEvent } from '@/shared/analytics/analytics';
import { CreditCardState } from '@/shared/constants';
import type { BlockAction, CreditCardChange } from '@/shared/types/cards';
import { requestTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { getCreditCardDetails } from '../accounts/accountDetails';
import { changeAtBank } from '../changeAtBank';
import type { Outcome } from '../request';

/** Another account's details keep their place, where that is open by now. */
const readAgain =
  ({ serialNumber }: CreditCardChange): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (getState().accountTransactions.accountKey === serialNumber) {
      await dispatch(getCreditCardDetails(serialNumber));
    }
  };

const changeStatus = changeAtBank<CreditCardChange>(
  requestTypes('TOGGLE_CREDIT_CARD_STATUS'),
  (api, { serialNumber, status }) =>
    api.toggleCreditCardStatus(
      serialNumber,
      status === CreditCardState.Blocked ? 'block' : 'unblock',
    ),
  {
    reload: readAgain,
    isMade: ({ accountTransactions: { accountKey, creditCardBalances } }, change) =>
      accountKey === change.serialNumber && creditCardBalances?.status === change.status,
  },
);

/** Blocks a credit card or lifts its block, shows it so, and reads the card again. */
export const toggleCreditCardStatus = (
  serialNumber: string,
  action: BlockAction,
): Thunk<Promise<Outcome<unknown>>> => {
  logEvent(action === 'unblock' ? 'UNBLOCK_CREDIT_CARD' : 'BLOCK_CREDIT_CARD');
  const status = action === 'block' ? CreditCardState.Blocked : CreditCardState.Active;
  return changeStatus({ serialNumber, status });
};
