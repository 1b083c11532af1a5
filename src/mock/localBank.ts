import type { BankApi } from '@/networkRequests/BankApi';
import { actionTypes } from '@/state/actionTypes';
import type { StoreTools } from '@/state/thunk';
import { bankOperations } from './bankOperations';
import { openBooks } from './books';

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

/** A bank is made for every request, and all of them keep the same books. */
const books = openBooks();

/** A bank inside the app, for demonstration, development and tests. It never leaves the device. */
export function createLocalBank(tools: StoreTools): BankApi {
  const operations: Readonly<Record<string, (...values: never) => Promise<unknown>>> =
    bankOperations(books, tools);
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
