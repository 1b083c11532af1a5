/*
 * Joins the stored top-up choices with the latest accounts, recipients, credit lists and rates,
 * and hands the screen both the result and the functions that change it. The store keeps what was
 * picked, while the selectors and `priceCredit` work out on each render what that means now. A
 * change of account or credit first passes the balance check and reaches the store only if it
 * isn't refused. A change of recipient prices the credit anew instead.
 */
import { useEffect } from 'react';
import { PopupSnackbar } from '@/shared/overlays';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee, CreditOption } from '@/shared/types/payments';
import { getBillPayeesQuietly } from '@/state/actions/payments/billPayee';
import { getFxRates } from '@/state/actions/tools/getFxRates';
import {
  setMobileTopUpAmount,
  setMobileTopUpRecipientAccount,
  setMobileTopUpSourceAccount,
} from '@/state/actions/topUp/topUp';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/rootReducer';
import { selectLatest } from '@/state/selectors/accounts';
import { selectTopUpRecipients } from '@/state/selectors/billPayment';
import { type Choices, exceedsBalance, priceCredit } from './choices';
import { useCreditLists } from './useCreditLists';

const amountExceedsAvailableBalanceError =
  'The credit amount selected exceeds your available balance on the selected account. Try a different account or reduce the credit amount.';

/**
 * The three choices as the bank would take them now, and the ways to change them. Each is looked up in
 * the bank's latest list, so a new number or price shows at once and what was deleted is not chosen.
 */
export function useChoices() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(getBillPayeesQuietly());
    void dispatch(getFxRates());
  }, [dispatch]);
  const { lists, getTopUpAmounts } = useCreditLists();
  const rates = useAppSelector(state => state.currencyConversion.rates);

  const source = useAppSelector(selectSource);
  const recipient = useAppSelector(selectRecipient);
  // The store holds null for no credit, and the code from here on expects undefined.
  const chosenCredit = useAppSelector(state => state.mobileTopUp.creditAmount ?? undefined);
  const credit = priceCredit({ source, recipient, credit: chosenCredit }, lists, rates);

  // This does more than answer: a refusal also shows the message, so call it once per attempt.
  function isRefused(choices: Choices) {
    if (!exceedsBalance(choices, rates)) return false;
    PopupSnackbar.show(amountExceedsAvailableBalanceError, PopupSnackbar.Duration.MEDIUM);
    return true;
  }

  return {
    choices: { source, recipient, credit },
    lists,
    rates,
    getTopUpAmounts,
    chooseSource(account: Account) {
      // The credit checked is the one priced now, not the one stored when it was picked.
      if (!isRefused({ source: account, credit })) dispatch(setMobileTopUpSourceAccount(account));
    },
    chooseRecipient(payee: BillPayee) {
      // The credit is priced for the new payee, since `recipient` still holds the former one until
      // the next render. Where no credit comes back, null clears the stored amount.
      const repriced = priceCredit({ source, recipient: payee, credit }, lists, rates);
      dispatch(setMobileTopUpRecipientAccount(payee));
      dispatch(setMobileTopUpAmount(repriced ?? null));
    },
    /** Answers whether it was taken. */
    chooseCredit(option: CreditOption): boolean {
      if (isRefused({ source, credit: option })) return false;
      dispatch(setMobileTopUpAmount(option));
      return true;
    },
  };
}

function selectSource(state: AppState) {
  const { sourceAccount } = state.mobileTopUp;
  return sourceAccount ? selectLatest(state, sourceAccount) : undefined;
}

/**
 * Only the id is taken from the stored recipient. If no payee in the list has it any more, the
 * choice reads as undefined.
 */
const selectRecipient = (state: AppState) =>
  selectTopUpRecipients(state).find(
    ({ payeeId }) => payeeId === state.mobileTopUp.recipientAccount?.payeeId,
  );
