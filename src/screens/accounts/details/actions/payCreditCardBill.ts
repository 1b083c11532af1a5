/*
 * Takes the customer from a credit card to paying it as a bill. The card is looked up among the
 * stored payees: a match seeds the bill payment and opens its scene, while no match leads to a
 * modal that can open the scene for adding the card as a payee. The payees are asked for only when
 * the first lookup finds nothing, and the lookup runs again after the waits.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { transactionTypes } from '@/shared/constants';
import { PopupModal } from '@/shared/overlays';
import { isCard } from '@/shared/products/accounts';
import { findCreditCardInPayeeList } from '@/shared/products/payees';
import type { Account } from '@/shared/types/accounts';
import type { Merchant } from '@/shared/types/payments';
import { getCreditCardDetails } from '@/state/actions/accounts/accountDetails';
import { forgetEarlierFlows } from '@/state/actions/forgetEarlierFlows';
import { setTransactionType } from '@/state/actions/global/global';
import { behindLoader } from '@/state/actions/global/loader';
import { known } from '@/state/actions/load';
import { getBillPayeesQuietly } from '@/state/actions/payments/billPayee';
import { startPaymentTo } from '@/state/actions/payments/billPayment';
import { getMerchantFields } from '@/state/actions/payments/merchants';
import type { AppDispatch, Thunk } from '@/state/thunk';

/** A credit card is paid as a bill, through a payee of this merchant that names the card. */
const creditCardCentre: Merchant = {
  merchantId: 'CCCT',
  merchantName: 'CREDIT CARD CENTRE',
  categoryId: 'FAMI',
  categoryName: 'Financial and Mortgage Inst',
  channelId: 'WEB!PHN!MOB!BRA',
};

export const payCreditCardBill =
  (account: Account): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isCard(account)) return;
    // Started before the first await, so that it covers both loads.
    const hasLeft = watchScene();
    // A card can be paid without its balances, which only help to choose the amount.
    if (!getState().accountTransactions.creditCardBalances) {
      await dispatch(behindLoader(getCreditCardDetails(account.serialNumber)));
    }
    // A function, not a value: each call reads the store anew, so the second lookup sees payees
    // that arrived during the load.
    const findPayee = () =>
      findCreditCardInPayeeList(getState().billPayee.billPayeeAccounts, account);
    // Only a card that isn't among the payees waits for all of them: it must not be added twice.
    if (!findPayee() && !(await dispatch(known(getBillPayeesQuietly, { loader: true }))).ok) return;
    // The loads may take a while. Without this check a scene or a modal could come up after the
    // customer has moved on.
    if (hasLeft()) return;

    const destinationAccount = findPayee();
    if (destinationAccount) {
      // Earlier flows are forgotten before the new type and payee are set, and the scene is pushed
      // last, so that it opens on a store already filled.
      dispatch(forgetEarlierFlows());
      dispatch(setTransactionType(transactionTypes.billPayment));
      dispatch(startPaymentTo(destinationAccount));
      router.push(sceneNames.PAY_CREDIT_CARD_BILL, { account });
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
  // Without fields this ends quietly: the scene for a new payee opens only with the merchant's
  // fields in hand.
  const fields = await dispatch(getMerchantFields(creditCardCentre.merchantId));
  if (fields) router.push(sceneNames.ADD_NEW_PAYEE, { selectedMerchant: creditCardCentre, fields });
};
