import type { AccountAlias } from '@/shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import type { AppState } from '../../rootReducer';
import type { Thunk } from '../../thunk';
import { changeAtBank } from '../changeAtBank';
import { load } from '../load';
import { request } from '../request';
import { getFinacleAccounts } from './getAccounts';

const types = actionTypes.accountAlias;

/** The customer's nicknames for their accounts. */
export const getAccountAliases = load(types.getAccountAlias, api => api.getAccountAliases());

const reload = (): Thunk<Promise<unknown>> => async dispatch => {
  await dispatch(getAccountAliases());
  void dispatch(getFinacleAccounts());
};

// Whoever saves a nickname tells how that went.
const manner = {
  reload,
  isMade: ({ accountAlias }: AppState, { accountNumber, alias }: AccountAlias) =>
    accountAlias.accountAliases.some(
      entry => entry.accountNumber === accountNumber && entry.alias === alias,
    ),
  serverError: false,
  sensitive: false,
};

/** Names an account that has no nickname yet. */
export const createAccountAlias = changeAtBank<AccountAlias>(
  types.createAccountAliases,
  (api, entry) => api.createAccountAlias(entry),
  manner,
);

export const updateAccountAlias = changeAtBank<AccountAlias>(
  types.updateAccountAlias,
  (api, { accountNumber, alias }) => api.updateAccountAlias(accountNumber, alias),
  manner,
);

export const deleteAccountAlias = request(
  types.deleteAccountAlias,
  async (api, accountNumber: string) => {
    await api.deleteAccountAlias(accountNumber);
    return accountNumber;
  },
  { loader: true, serverError: 'every' },
);
