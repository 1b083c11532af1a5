import type { CreditCardAccount } from '../../../shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const { PrimeAccounts } = actionTypes;

export const primeAccounts = slice(
  { isFetching: false, error: null as unknown, creditCards: [] as readonly CreditCardAccount[] },
  {
    ...requestCases(PrimeAccounts, (creditCards: readonly CreditCardAccount[]) => ({
      creditCards: listOf(creditCards),
    })),
    [PrimeAccounts.REQUEST]: () => ({ isFetching: true, error: null }),
  },
);
