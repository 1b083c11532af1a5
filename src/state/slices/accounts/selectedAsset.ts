import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** A stock, fund or bond as its details are shown; every figure is a decimal text. */
export type SelectedAsset = {
  readonly title: string;
  readonly description: string;
  readonly quantityNominal: string;
  readonly currentValue: string;
  readonly unrealizedGainOrLoss: string;
  readonly currentMarketValue: string;
  readonly price: string;
  readonly cost: string;
  readonly currency: string;
  readonly date?: string;
};

export const selectedAsset = slice(
  { selectedAsset: null as SelectedAsset | null },
  {
    [actionTypes.SelectedAssetDetails.SUCCESS]: (selectedAsset: SelectedAsset) => ({
      selectedAsset,
    }),
  },
);
