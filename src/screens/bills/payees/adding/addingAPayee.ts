import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import type { Merchant, NewBillPayee } from '@/shared/types/payments';
import { getAccounts } from '@/state/actions/accounts/getAccounts';
import { getBillPayees } from '@/state/actions/payments/billPayee';
import { getMerchantFields, getMerchants } from '@/state/actions/payments/merchants';
import { addPayee } from '@/state/actions/payments/payees';
import type { Thunk } from '@/state/thunk';

/** No payee can be added without the merchants, or without the nicknames that are in use. */
export const loadMerchantChoice = (): Thunk<Promise<void>> => async dispatch => {
  const hasLeft = watchScene();
  const loads = [dispatch(getBillPayees()), dispatch(getMerchants())];
  await Promise.all(
    loads.map(async load => {
      if (!(await load).ok && !hasLeft()) router.pop();
    }),
  );
};

export const openAddNewPayee =
  (selectedMerchant: Merchant): Thunk<Promise<void>> =>
  async dispatch => {
    const fields = await dispatch(getMerchantFields(selectedMerchant.merchantId));
    if (fields) router.push(sceneNames.ADD_NEW_PAYEE, { selectedMerchant, fields });
  };

const billForms = [sceneNames.BILL_PAYMENT, sceneNames.BILL_PAYMENT_NO_BACK] as const;

export const saveBillPayee =
  (payee: NewBillPayee): Thunk<Promise<void>> =>
  async dispatch => {
    const hasLeft = watchScene();
    const isForCard = router.getPreviousRoute() === sceneNames.ACCOUNT_DETAILS;
    if (!(await dispatch(addPayee(payee))).ok) return;

    formEvents.reset(formConstants.addpayee);
    if (!isForCard) void dispatch(getAccounts());
    if (hasLeft()) return;
    // The card's screen waits for the payees itself before it offers to add one.
    if (isForCard) return router.pop();
    // The payee may have been missing in a payment that is half filled in.
    if (billForms.some(router.has)) router.popTo(...billForms);
    else router.popToTop();
  };
