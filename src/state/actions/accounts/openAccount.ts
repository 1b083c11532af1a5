import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { isCard } from '@/shared/products/accounts';
import type { Account, BankAccount } from '@/shared/types/accounts';
import type { Thunk } from '../../thunk';
import type { Outcome } from '../request';
import {
  getAccountDetails,
  getCreditCardDetails,
  getDepositAccount,
  getLoanAccount,
} from './accountDetails';
import { getFinacleAccounts, getPrimeAccounts } from './getAccounts';

type LoadDetails = (accountNumber: string) => Thunk<Promise<Outcome<unknown>>>;

const loaders: Readonly<Partial<Record<BankAccount['accountType'], LoadDetails>>> = {
  SAVINGS: getAccountDetails,
  CHEQUING: getAccountDetails,
  'TERM DEPOSITS': getDepositAccount,
  LOANS: getLoanAccount,
};

/** Loads what the details screen shows of an account or card. */
export const loadDetails =
  (account: Account): Thunk<Promise<Outcome<unknown> | undefined>> =>
  async dispatch => {
    // The balance at the top stands in the list, and must tell the same as the details below it.
    if (isCard(account)) {
      void dispatch(getPrimeAccounts.renew());
      return dispatch(getCreditCardDetails(account.serialNumber));
    }
    void dispatch(getFinacleAccounts.renew());
    const load = loaders[account.accountType];
    return load && dispatch(load(account.accountNumber));
  };

/** Shows the details of an account or card, and loads them. */
export const openAccount =
  (account: Account): Thunk =>
  dispatch => {
    void dispatch(loadDetails(account));
    router.push(sceneNames.ACCOUNT_DETAILS, { account });
  };
