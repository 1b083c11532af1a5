import type { BankAccount } from '../../../shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const { FinacleAccounts } = actionTypes;

/** The bank accounts as the bank sent them; selectors add nicknames, and sort and group them. */
export const finacleAccounts = slice(
  { isFetching: false, error: null as unknown, allAccounts: [] as readonly BankAccount[] },
  {
    ...requestCases(FinacleAccounts, (accounts: readonly BankAccount[]) => ({
      allAccounts: listOf(accounts),
    })),
    [FinacleAccounts.REQUEST]: () => ({ isFetching: true, error: null }),
  },
);
