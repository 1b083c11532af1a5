import type { AnswerOf } from '@/networkRequests/BankApi';
import type { CreditCardAccount } from '@/shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

export const primeAccounts = slice(
  { isFetching: false, error: null as unknown, creditCards: [] as readonly CreditCardAccount[] },
  requestCases(actionTypes.PrimeAccounts, (creditCards: AnswerOf<'getCreditCardAccounts'>) => ({
    creditCards: listOf(creditCards),
  })),
);
