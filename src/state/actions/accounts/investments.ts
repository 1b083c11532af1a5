import { homeCurrency } from '@/shared/money/currencies';
import { actionTypes } from '../../actionTypes';
import type { AppState } from '../../rootReducer';
import type { SelectedAsset } from '../../slices/accounts/selectedAsset';
import { load } from '../load';
import { request } from '../request';

export const getCapitalMarketAccounts = load(actionTypes.CapitalMarketAccounts, api =>
  api.getCapitalMarketAccounts(),
);

/** The portfolio of one investment account, valued as the list of these accounts is. */
export const getInvestmentDetails = request(
  actionTypes.CapitalMarketAccountDetails,
  (api, accountNumber: string) => api.getInvestmentDetails(accountNumber, homeCurrency),
  { place: (state: AppState) => state.investmentDetails.accountNumber },
);

/** Says which holding the details show. */
export const setSelectedAssetDetails = (asset: SelectedAsset) => ({
  type: actionTypes.SelectedAssetDetails.SUCCESS,
  payload: asset,
});
