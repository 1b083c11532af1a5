/*
 * Carries out transfers against the shared books and works out business days. A transfer first
 * passes the amounts that stand for challenges, refusals and a failure; only then is it entered as
 * a debit, and as a credit too when the money stays with the customer. Amounts are converted to
 * the currency of the account they are entered in.
 */
import type { BankApi } from '@/networkRequests/BankApi';
import type { Caller } from '@/networkRequests/Caller';
import { destinationType } from '@/shared/constants';
import { date } from '@/shared/dates/dates';
import { sumMoney } from '@/shared/money/money';
import { htmlCharCodeToString } from '@/shared/texts/strings';
import type { Transfer } from '@/shared/types/transfers';
import type { Books } from '../books';
import { challengedAmounts, handleRsaExceptions } from '../challenges';
import { appFeaturesDetails } from '../configuration/appFeaturesDetails';
import { customer } from '../customer';
import { currencyOf, enter } from '../ledger';
import { type Refusal, refuse } from '../refusals';
import { exchange } from '../tools/fxRates';

/**
 * Amounts that call up a refusal. The number is turned into a string key for the lookup, so 4.03
 * finds '4.03', while 4.04 finds nothing.
 */
const refusedAmounts: Readonly<Record<string, Refusal>> = {
  1.24: 'transferDailyLimit',
  4: 400,
  4.03: 403,
  5: 500,
  5.02: 502,
  40: 'crossCurrencyLimit',
};

const { ach, rtgs } = appFeaturesDetails.transfers;

/**
 * Keyed by a transfer's destinationType, so a new type needs an entry here before its debit can be
 * summed.
 */
const fees = { INTERNAL_OWN: 0, INTERNAL_OTHER: 0, ACH: ach.fee, RTGS: rtgs.fee };

export function transferOperations(books: Books, caller: Caller) {
  /** Where a transfer goes: by whose name, and to which account where that is the customer's own. */
  const destinationOf = ({ destination, destinationType: type }: Transfer) => {
    if (type === destinationType.INTERNAL_OWN) {
      return { name: `${customer.firstName} ${customer.lastName}`, account: String(destination) };
    }
    // The destination is a payee's id here, not an account number, and its type decides which list
    // is searched. If the payee is gone, the name is empty and the transfer still goes on.
    const beneficiary =
      type === destinationType.INTERNAL_OTHER
        ? books.beneficiaries.find(it => it.id === Number(destination))
        : books.otherBeneficiaries.find(it => it.beneficiaryId === Number(destination));
    return { name: htmlCharCodeToString(beneficiary?.beneficiaryName ?? '') };
  };

  return {
    initiateTransfer: async transfer => {
      const { amount, fromAccountNumber, transferCurrency } = transfer;
      handleRsaExceptions(challengedAmounts[amount] ?? '', caller);
      refuse(refusedAmounts, amount);
      // This failure is a normal answer and not a thrown error, so callers must look at
      // transferStatus. It returns before anything is entered.
      if (amount === 0.11) {
        return {
          transferStatus: 'FAILURE',
          transferStatusCode: '400',
          details: 'The transfer was not completed.',
          errorMessage: 'The transfer was not completed.',
        };
      }

      const { name, account } = destinationOf(transfer);
      const source = currencyOf(books, fromAccountNumber);
      // Without a transferCurrency the amount counts as JMD. When that is also the currency asked
      // for, exchange returns the amount unchanged.
      const amountIn = (currency: string) =>
        exchange(amount, transferCurrency || 'JMD', currency, source);
      // The fee is added after the conversion: 500 JMD sent by ACH from a JMD account is entered
      // as 500 plus ach.fee.
      enter(books, {
        account: fromAccountNumber,
        type: 'D',
        amount: sumMoney([amountIn(source), fees[transfer.destinationType]]),
        description: `ZAV ONLINE TRF-TO ${name.toUpperCase()}`,
      });
      // Only a transfer between the customer's own accounts has an account here; for a payee the
      // debit is the sole entry.
      if (account) {
        enter(books, {
          account,
          type: 'C',
          amount: amountIn(currencyOf(books, account)),
          description: `ZAV ONLINE TRF-FR ${name.toUpperCase()}`,
        });
      }
      return { transferStatus: 'SUCCESS', transactionId: `S${books.nextNumber()}` };
    },
    getNextBusinessDate: async day => {
      const asked = date(day);
      // Weekdays count from Monday as 1. Monday to Thursday lead to the next day; Friday gives 8 -
      // 5 = 3, Saturday 2 and Sunday 1, all of them Monday. Public holidays are not considered.
      const daysToNext = asked.weekday < 5 ? 1 : 8 - asked.weekday;
      return {
        isBusinessDate: !asked.isWeekend(),
        nextBusinessDate: asked.add({ days: daysToNext }).format('yyyy-MM-dd') ?? '',
      };
    },
    sendQuickRequestPushNotification: async () => {},
  } satisfies Partial<BankApi>;
}
