import type { AnswerOf } from '@/networkRequests/BankApi';
import type { BankAccount } from '@/shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

/** The bank accounts as the bank sent them; selectors add nicknames, and sort and group them. */
export const finacleAccounts = slice(
  { isFetching: false, error: null as unknown, allAccounts: [] as readonly BankAccount[] },
  requestCases(actionTypes.FinacleAccounts, (accounts: AnswerOf<'getFinacleAccounts'>) => ({
    allAccounts: listOf(accounts),
  })),
);
