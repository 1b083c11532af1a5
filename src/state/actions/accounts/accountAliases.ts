import type { AccountAlias } from '@/shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { load } from '../load';
import { type Outcome, request } from '../request';
import { getFinacleAccounts } from './getAccounts';

const types = actionTypes.accountAlias;

/** The customer's nicknames for their accounts. */
export const getAccountAliases = load(types.getAccountAlias, api => api.getAccountAliases());

const create = request(
  types.createAccountAliases,
  async (api, entry: AccountAlias) => {
    await api.createAccountAlias(entry);
    return entry;
  },
  { loader: true },
);

const update = request(
  types.updateAccountAlias,
  async (api, entry: AccountAlias) => {
    await api.updateAccountAlias(entry.accountNumber, entry.alias);
    return entry;
  },
  { loader: true },
);

/** A saved nickname shows at once; then the bank is asked what it has made of it. */
const saving =
  (save: typeof create) =>
  (entry: AccountAlias): Thunk<Promise<Outcome<AccountAlias>>> =>
  async dispatch => {
    const outcome = await dispatch(save(entry));
    if (outcome.ok) void dispatch(getAccountAliases()).then(() => dispatch(getFinacleAccounts()));
    return outcome;
  };

/** Names an account that has no nickname yet. */
export const createAccountAlias = saving(create);
export const updateAccountAlias = saving(update);

export const deleteAccountAlias = request(
  types.deleteAccountAlias,
  async (api, accountNumber: string) => {
    await api.deleteAccountAlias(accountNumber);
    return accountNumber;
  },
  { loader: true, serverError: 'every' },
);
