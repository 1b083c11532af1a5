import type { BankApi } from '@/networkRequests/BankApi';
import type { Caller } from '@/networkRequests/Caller';
import type { Endpoint } from '@/networkRequests/endpoint';
import { endpoints } from '@/networkRequests/endpoints';
import { noteRequest } from '@/networkRequests/followSession';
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

const rows: Readonly<Record<string, Endpoint>> = endpoints;

/** A bank is made for every request, and all of them keep the same books. */
const books = openBooks();

/** A bank inside the app, for demonstration, development and tests. It never leaves the device. */
export function createLocalBank(caller: Caller): BankApi {
  const operations: Readonly<Record<string, (...values: never) => Promise<unknown>>> =
    bankOperations(books, caller);
  const delayed = Object.entries(operations).map(([name, answer]) => [
    name,
    async (...values: never) => {
      const arrival = new Promise(resolve => setTimeout(resolve, delays[name] ?? naturalDelay));
      noteRequest(rows[name], caller);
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
