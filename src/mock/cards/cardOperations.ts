/*
 * Answers the calls about credit, debit and Lumio cards from the shared books. Reads combine the
 * current state with fixed data and the movements of this run, and writes put new values into the
 * books, where the next read finds them. Blocking a credit card doesn't touch its record: the
 * serial number goes into a separate list, from which the status is derived.
 */
import type { BankApi } from '@/networkRequests/BankApi';
import { CreditCardState, DebitCardState } from '@/shared/constants';
import { sumMoney } from '@/shared/money/money';
import type { CreditCardAccount } from '@/shared/types/accounts';
import { bankDay } from '../bankClock';
import type { Books } from '../books';
import { accountNumbers } from '../customer';
import { refuse } from '../refusals';
import { creditCards } from './creditCards';
import { pastCardTransactions } from './pastCardTransactions';

const linkedAccount = (type: string, accountNumber: string, isDefault: boolean) => ({
  type,
  isDefault,
  accountNumber,
  schemeType: '',
});

export function cardOperations(books: Books) {
  return {
    getCreditCardDetails: async serialNumber => {
      refuse({ 0: 500 }, serialNumber);
      const isAsked = (card: CreditCardAccount) => card.serialNumber === serialNumber;
      // The balance comes from the books, but the limit below from the opening list, so that
      // paying doesn't shift it. For 2,720,000 the limit is 3,400,000 and the current balance
      // -680,000. An unknown serial number gives zeros.
      const { cardNumber = '', availableBalance = 0 } = books.creditCards.find(isAsked) ?? {};
      // A fifth of every card's limit was spent before this run.
      const creditLimit = (creditCards.find(isAsked)?.availableBalance ?? 0) * 1.25;
      // Entries are filed under the masked card number, not the serial number.
      const recent = books.entries.filter(entry => entry.account === cardNumber);
      return {
        availableBalance,
        cardNumber,
        creditLimit,
        minDueDate: bankDay({ days: 16 }),
        // A debt is below zero; what is above shows as the customer's credit.
        minPaymtDue: sumMoney([creditLimit * -0.01]),
        statementBalance: sumMoney([creditLimit * -0.15]),
        currentBalance: sumMoney([availableBalance, -creditLimit]),
        statementDate: bankDay({ days: -9 }),
        status: books.blockedCards.includes(serialNumber)
          ? CreditCardState.Blocked
          : CreditCardState.Active,
        transactions: [
          ...recent.map(({ transaction }) => ({
            ...transaction,
            transactionPostDate: transaction.transactionDate,
          })),
          ...pastCardTransactions(),
        ],
      };
    },
    toggleCreditCardStatus: async (serialNumber, action) => {
      // Taking the number out first keeps a repeated block from listing it twice, and removes all
      // copies when unblocking.
      const others = books.blockedCards.filter(it => it !== serialNumber);
      books.blockedCards = action === 'block' ? [...others, serialNumber] : others;
    },
    reportLostOrStolen: async serialNumber => {
      books.blockedCards = [...books.blockedCards, serialNumber];
    },

    getLumioCardStatus: async () => ({ cardStatus: books.lumioCardStatus }),
    updateLumioCardStatus: async cardStatus => {
      books.lumioCardStatus = cardStatus;
      return { cardStatus };
    },
    getDebitCardStatus: async () => ({
      product: 'VISA',
      cardStatus: books.debitCardStatus,
      maskedCardNumber: '402913******5518',
      linkedAccounts: [
        linkedAccount('SAVINGS', accountNumbers.savings, true),
        linkedAccount('CHEQUING', accountNumbers.chequing, false),
      ],
    }),
    changeDebitCardStatus: async action => {
      // Any action other than 'block' makes the card active.
      books.debitCardStatus = action === 'block' ? DebitCardState.Blocked : DebitCardState.Active;
    },
  } satisfies Partial<BankApi>;
}
