/*
 * Checks a nickname against the stored aliases, then creates or updates it and reports in a
 * snackbar. The aliases must be known first, since they decide both whether the name is taken and
 * which of the two requests is sent.
 */
import { statusOf } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import type { BankAccount } from '@/shared/types/accounts';
import {
  createAccountAlias,
  getAccountAliases,
  updateAccountAlias,
} from '@/state/actions/accounts/accountAliases';
import { known } from '@/state/actions/load';
import type { Thunk } from '@/state/thunk';

const { MEDIUM } = PopupSnackbar.Duration;

/** Names an account, and tells the customer how that went. */
export const saveAccountAlias =
  ({ accountNumber, accountType }: BankAccount, alias: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const names = await dispatch(known(getAccountAliases, { loader: true }));
    if (!names.ok) return;
    const { accountAliases } = getState().accountAlias;
    // The match is exact and takes in this account's own entry, so its present nickname counts as
    // in use.
    if (accountAliases.some(entry => entry.alias === alias)) {
      PopupSnackbar.show('Nickname already in use');
      return;
    }

    const hasName = accountAliases.some(entry => entry.accountNumber === accountNumber);
    const save = hasName ? updateAccountAlias : createAccountAlias;
    const outcome = await dispatch(save({ accountNumber, accountType, alias }));
    if (outcome.ok) {
      PopupSnackbar.show(`Nickname ${hasName ? 'updated' : 'created'} successfully.`, MEDIUM);
    } else if (outcome.reason === 'failed') {
      // The bank can still refuse a name that the stored list let through; status 409 gets its own
      // words. A cancelled save shows nothing.
      PopupSnackbar.show(
        statusOf(outcome.error) === '409'
          ? 'This nickname is already being used by another account.'
          : `There was an error ${hasName ? 'updating' : 'creating'} your bank account alias.`,
        MEDIUM,
      );
    }
  };
