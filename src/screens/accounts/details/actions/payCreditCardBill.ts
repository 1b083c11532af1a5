import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { transactionTypes } from '@/shared/constants';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { isCard } from '@/shared/products/accounts';
import { findCreditCardInPayeeList } from '@/shared/products/payees';
import type { Account } from '@/shared/types/accounts';
import type { Merchant } from '@/shared/types/payments';
import { forgetEarlierFlows } from '@/state/actions/forgetEarlierFlows';
import { setTransactionType } from '@/state/actions/global/global';
import { startPaymentTo } from '@/state/actions/payments/billPayment';
import { getMerchantDetails } from '@/state/actions/payments/merchants';
import type { AppDispatch, Thunk } from '@/state/thunk';
import { loadBillPayees } from './loadBillPayees';

/** A credit card is paid as a bill, through a payee of this merchant that names the card. */
const creditCardCentre: Merchant = {
  merchantId: 'CCCT',
  merchantName: 'CREDIT CARD CENTRE',
  categoryId: 'FAMI',
  categoryName: 'Financial and Mortgage Inst',
  channelId: 'WEB!PHN!MOB!BRA',
};

export const payCreditCardBill =
  (account: Account): Thunk =>
  (dispatch, getState) => {
    if (!isCard(account)) return;
    const { accountTransactions, billPayee } = getState();
    if (!accountTransactions.creditCardBalances?.statementDate) {
      PopupSnackbar.show('One moment please, getting your balances...');
      return;
    }

    const cardPayees = billPayee.billPayeeAccounts.filter(
      ({ bnfId }) => bnfId === creditCardCentre.merchantId,
    );
    const destinationAccount = findCreditCardInPayeeList(cardPayees, account);
    if (destinationAccount) {
      dispatch(forgetEarlierFlows());
      dispatch(setTransactionType(transactionTypes.billPayment));
      dispatch(startPaymentTo(destinationAccount));
      router.push(sceneNames.PAY_CREDIT_CARD_BILL, { account });
    } else if (billPayee.isFetching || billPayee.error) {
      // The card may well be a payee, and must not become one twice.
      PopupSnackbar.show('One moment please, getting your payees...');
      if (!billPayee.isFetching) void dispatch(loadBillPayees());
    } else {
      offerToAddCard(dispatch);
    }
  };

const offerToAddCard = (dispatch: AppDispatch) =>
  PopupModal.show({
    header: 'Add This Credit Card as a Bill Payee',
    body: 'Set up this credit card as a bill payee so you can pay it on the mobile app.',
    yesButtonText: 'Add Card',
    yesButtonAction: () => dispatch(addCardAsPayee()),
    noButtonText: 'Dismiss',
  });

const addCardAsPayee = (): Thunk => async dispatch => {
  const { ok } = await dispatch(getMerchantDetails(creditCardCentre.merchantId));
  if (ok) router.push(sceneNames.ADD_NEW_PAYEE, { selectedMerchant: creditCardCentre });
};
