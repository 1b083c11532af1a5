import { createSelector } from '@reduxjs/toolkit';
import { keyOf } from '@/shared/products/accounts';
import {
  filterOutTopUpRecipients,
  payeeKey,
  removeTopUpRecipients,
} from '@/shared/products/payees';
import { noPayeesMessage, payeesFailedMessage } from '@/shared/texts/texts';
import type { AppState } from '../rootReducer';
import type { PaymentDetail } from '../slices/payments/billPayment';
import { getSortedAccountsList } from './accountChoices';
import { selectBankAccounts } from './accounts';

export const selectBillPayees = createSelector(
  [(state: AppState) => state.billPayee.billPayeeAccounts],
  removeTopUpRecipients,
);

/** The phones that the customer tops up. */
export const selectTopUpRecipients = createSelector(
  [(state: AppState) => state.billPayee.billPayeeAccounts],
  filterOutTopUpRecipients,
);

/** What stands in place of the payees; nothing while there are some, or while they are loading. */
export function explainNoPayees(state: AppState): string | undefined {
  const { isFetching, error } = state.billPayee;
  if (isFetching || selectBillPayees(state).length > 0) return undefined;
  return error ? payeesFailedMessage : noPayeesMessage;
}

/** The cards and accounts that can pay a bill. */
export const selectBillSources = createSelector(
  [(state: AppState) => state.primeAccounts.creditCards, selectBankAccounts],
  (creditCards, bankAccounts) =>
    getSortedAccountsList({
      creditCards,
      bankAccounts,
      sourceAccount: null,
      side: 'source',
      withCards: true,
    }),
);

export const emptyBill = { destinationAccount: null, sourceAccount: null, amount: 0 };

/**
 * The bills of the form, at least one, each with its source as the bank last told of it, and without a
 * payee that was deleted meanwhile.
 */
export const selectPaymentDetails = createSelector(
  [
    (state: AppState) => state.billPayment.paymentDetails,
    (state: AppState) => state.billPayment.sourceAccount,
    selectBillSources,
    selectBillPayees,
  ],
  (details, usualSource, sources, payees): readonly PaymentDetail[] =>
    (details.length > 0 ? details : [{ ...emptyBill, index: 0 }]).map(detail => {
      const source = detail.sourceAccount ?? usualSource;
      const latest = source && sources.find(account => keyOf(account) === keyOf(source));
      const { destinationAccount: chosen } = detail;
      const payee = chosen && payees.find(listed => payeeKey(listed) === payeeKey(chosen));
      return { ...detail, sourceAccount: latest ?? source, destinationAccount: payee ?? null };
    }),
);
