import type { AnswerOf } from '@/networkRequests/BankApi';
import type { AccountAlias } from '@/shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

const types = actionTypes.accountAlias;

const defaults = { accountAliases: [] as readonly AccountAlias[] };

const without = (account: string, { accountAliases }: typeof defaults) =>
  accountAliases.filter(({ accountNumber }) => accountNumber !== account);

const named = (entry: AccountAlias | null, state: typeof defaults) =>
  entry ? { accountAliases: [...without(entry.accountNumber, state), entry] } : {};

/** The customer's nicknames for their accounts. */
export const accountAlias = slice(defaults, {
  [types.getAccountAlias.SUCCESS]: (aliases: AnswerOf<'getAccountAliases'>) => ({
    accountAliases: listOf(aliases),
  }),
  [types.createAccountAliases.SUCCESS]: named,
  [types.updateAccountAlias.SUCCESS]: named,
  [types.deleteAccountAlias.SUCCESS]: (accountNumber: string, state) => ({
    accountAliases: without(accountNumber, state),
  }),
});
