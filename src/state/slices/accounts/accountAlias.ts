import type { AccountAlias } from '../../../shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const { createAccountAliases, deleteAccountAlias, getAccountAlias, updateAccountAlias } =
  actionTypes.accountAlias;

/** The customer's nicknames for their accounts. A change shows once they are asked for again. */
export const accountAlias = slice(
  {
    isFetching: false,
    error: null as unknown,
    accountAliases: [] as readonly AccountAlias[],
  },
  {
    ...requestCases(getAccountAlias, (aliases: readonly AccountAlias[]) => ({
      accountAliases: listOf(aliases),
    })),
    ...requestCases(createAccountAliases, () => ({})),
    ...requestCases(updateAccountAlias, () => ({})),
    ...requestCases(deleteAccountAlias, () => ({})),
  },
);
