import type { StoreTools } from '../networkRequests/apiClient';
import type { BankApi } from '../networkRequests/BankApi';
import { actionTypes } from '../state/actionTypes';
import { accountOperations } from './accounts/accountOperations';
import { type Books, openBooks } from './books';
import { cardOperations } from './cards/cardOperations';
import { configurationOperations } from './configuration/configurationOperations';
import { notificationOperations } from './notifications/notificationOperations';
import { autoPaymentOperations } from './payments/autoPaymentOperations';
import { payeeOperations } from './payments/payeeOperations';
import { paymentOperations } from './payments/paymentOperations';
import { selfServiceOperations } from './selfService/selfServiceOperations';
import { sessionOperations } from './session/sessionOperations';
import { signUpOperations } from './signUp/signUpOperations';
import { beneficiaryOperations } from './transfers/beneficiaryOperations';
import { transferOperations } from './transfers/transferOperations';

/** Milliseconds that the slower systems behind the bank take; the others need a moment. */
const delays: Readonly<Record<string, number>> = {
  getUserProfileInfo: 100,
  getDebitCardStatus: 1500,
  editRecurringBillPayment: 1500,
  changeDebitCardStatus: 2000,
  getBeneficiaryDetails: 2000,
  getOtherBeneficiaryDetails: 2000,
  cancelRecurringBillPayment: 2000,
  getBillPaymentHistory: 2700,
  getLumioCardStatus: 3000,
  getRecurringBillPayments: 3000,
};
const naturalDelay = 150;

/** One set of books for the whole run: a bank is made for every request. */
const booksOfThisRun = openBooks();

/** A bank inside the app, for demonstration, development and tests. It never leaves the device. */
export function createLocalBank(tools: StoreTools, books: Books = booksOfThisRun): BankApi {
  const bank: BankApi = {
    ...configurationOperations,
    ...sessionOperations(books, tools),
    ...signUpOperations,
    ...accountOperations(books),
    ...cardOperations(books),
    ...transferOperations(books, tools),
    ...beneficiaryOperations(books, tools),
    ...payeeOperations(books, tools),
    ...paymentOperations(books, tools),
    ...autoPaymentOperations(books),
    ...notificationOperations(books),
    ...selfServiceOperations(books),
  };
  const operations: Readonly<Record<string, (...values: never) => Promise<unknown>>> = bank;
  const delayed = Object.entries(operations).map(([name, answer]) => [
    name,
    async (...values: never) => {
      const arrival = new Promise(resolve => setTimeout(resolve, delays[name] ?? naturalDelay));
      noteRequest(name, tools);
      try {
        return await answer(...values);
      } finally {
        await arrival;
      }
    },
  ]);
  // Each operation stayed what it was, only later.
  return Object.fromEntries(delayed);
}

/** The session's watch extends a session only while the customer does something. */
function noteRequest(name: string, { dispatch, getState }: StoreTools) {
  const isOfSession = name === 'login' || name === 'extendSession';
  if (isOfSession || getState().global.requestMade) return;
  dispatch({ type: actionTypes.SET_REQUEST_MADE_STATUS, payload: true });
}
