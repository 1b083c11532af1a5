/*
 * Serves the merchant catalogue and lets the customer add, change and delete payees. The payees
 * live in the shared `books`, where each change puts a new array in place of the old one;
 * paymentOperations.ts looks up payees in the same list. On adding, the nickname also steers the
 * outcome, since some names stand for a refusal or a ready-made payee.
 */
import type { BankApi } from '@/networkRequests/BankApi';
import type { Caller } from '@/networkRequests/Caller';
import type { Books } from '../books';
import { handleRsaExceptions } from '../challenges';
import { type Refusal, refuse } from '../refusals';
import { merchantDetails, merchants } from './merchants';
import { creditCardBill, fieldMapping } from './payees';

const refusedNicknames: Readonly<Record<string, Refusal>> = {
  '000': 'empty',
  '00000': 400,
  'not-found': 404,
  error: 500,
  duplicate: 409,
};

export function payeeOperations(books: Books, caller: Caller) {
  return {
    getBillPayees: async () => books.payees,
    getMerchants: async () => merchants,
    getMerchantDetails: async merchantId => merchantDetails(merchantId),

    addBillPayee: async ({ payeeNickname, merchantId, merchantFieldMappings }) => {
      if (payeeNickname === 'cc bill') {
        // Ignores the merchant and fields that were sent, and returns before the checks below.
        books.payees = [...books.payees, creditCardBill(books.nextNumber())];
        return;
      }
      // Both checks can throw, so they come before the list is touched: a refused payee leaves
      // nothing behind.
      refuse(refusedNicknames, payeeNickname);
      handleRsaExceptions(payeeNickname, caller);
      books.payees = [
        ...books.payees,
        {
          payeeId: books.nextNumber(),
          payeeNickname,
          bnfId: merchantId,
          merchantFieldMappings: merchantFieldMappings.map(it =>
            fieldMapping(books.nextNumber(), it.merchantFieldId, it.merchantFieldValue),
          ),
          supportedCurrencies: ['JMD'],
          card: merchantId !== 'CCCT',
        },
      ];
    },
    // The table of refused nicknames does not apply here. A field that comes with its `cmfId`
    // keeps it, and one without draws a new number. An unknown `payeeId` changes nothing and still
    // succeeds.
    updatePayee: async ({ payeeId, payeeNickname, merchantFieldMappings }) => {
      handleRsaExceptions(payeeNickname, caller);
      books.payees = books.payees.map(payee =>
        payee.payeeId === payeeId
          ? {
              ...payee,
              payeeNickname,
              merchantFieldMappings: merchantFieldMappings.map(it =>
                fieldMapping(
                  it.cmfId ?? books.nextNumber(),
                  it.merchantFieldId,
                  it.merchantFieldValue,
                ),
              ),
            }
          : payee,
      );
    },
    deletePayee: async payeeId => {
      books.payees = books.payees.filter(payee => payee.payeeId !== payeeId);
    },
  } satisfies Partial<BankApi>;
}
