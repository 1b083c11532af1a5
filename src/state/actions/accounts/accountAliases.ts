import { isEmptyError, statusOf } from '../../../shared/errors';
import type { AccountAlias } from '../../../shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import { selectBankAccounts } from '../../selectors/accounts';
import type { Thunk } from '../../thunk';
import { isFetching, serverError, setSelectedAccount } from '../global/global';
import { toggleActiveModal } from '../global/modal';
import { type Outcome, request } from '../request';
import { getFinacleAccounts } from './getAccounts';

const types = actionTypes.accountAlias;

/** The customer's nicknames for their accounts. */
export const getAccountAliases = request(types.getAccountAlias, api => api.getAccountAliases());

const create = request(types.createAccountAliases, (api, entry: AccountAlias) =>
  api.createAccountAlias(entry),
);
const update = request(types.updateAccountAlias, (api, accountNumber: string, alias: string) =>
  api.updateAccountAlias(accountNumber, alias),
);
const remove = request(
  types.deleteAccountAlias,
  (api, accountNumber: string) => api.deleteAccountAlias(accountNumber),
  { loader: true },
);

/** Names an account that has no nickname yet. */
export const createAccountAlias = (entry: AccountAlias) =>
  saving(create(entry), entry.accountNumber, aliases => [...aliases, entry]);

export const updateAccountAlias = (accountNumber: string, alias: string) =>
  saving(update(accountNumber, alias), accountNumber, aliases =>
    aliases.map(entry => (entry.accountNumber === accountNumber ? { ...entry, alias } : entry)),
  );

type Aliases = readonly AccountAlias[];

/** Keeps the loader on until the open account shows its new nickname. */
const saving =
  (
    save: Thunk<Promise<Outcome<void>>>,
    accountNumber: string,
    change: (aliases: Aliases) => Aliases,
  ): Thunk<Promise<Outcome<void>>> =>
  async (dispatch, getState) => {
    dispatch(isFetching(true));
    const outcome = await dispatch(save);
    if (outcome.ok) {
      const reload = await dispatch(getAccountAliases());
      if (!reload.ok) {
        if (reload.reason === 'cancelled') return outcome;
        // The nickname is saved, whatever became of the list.
        const payload = change(getState().accountAlias.accountAliases);
        dispatch({ type: types.getAccountAlias.SUCCESS, payload });
      }
      const account = selectBankAccounts(getState()).find(
        named => named.accountNumber === accountNumber,
      );
      if (account) dispatch(setSelectedAccount(account));
      void dispatch(getFinacleAccounts());
    }
    dispatch(isFetching(false));
    return outcome;
  };

const statusesToTell = ['400', '404', '500', '502'];

export const deleteAccountAlias =
  (accountNumber: string): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    const outcome = await dispatch(remove(accountNumber));
    if (!outcome.ok && outcome.reason === 'failed') {
      const isKnown = statusesToTell.includes(statusOf(outcome.error));
      if (isKnown) dispatch(toggleActiveModal(''));
      if (isKnown || isEmptyError(outcome.error)) dispatch(serverError());
    }
    return outcome;
  };
