import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { CapitalMarketAccount } from '@/shared/types/investments';
import { getInvestmentDetails } from '@/state/actions/accounts/investments';
import type { Thunk } from '@/state/thunk';

/** Shows the portfolio of an investment account, and loads it. */
export const openPortfolio =
  (account: CapitalMarketAccount): Thunk =>
  dispatch => {
    void dispatch(getInvestmentDetails(account.accountNumber));
    router.push(sceneNames.ASSET_SUMMARY, { account });
  };
