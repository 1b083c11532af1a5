import { formatKnownMoney } from '@/shared/money/money';
import type {
  BondHolding,
  FundHolding,
  InvestmentDetails,
  StockPosition,
} from '@/shared/types/investments';
import type { SelectedAsset } from '@/state/slices/accounts/selectedAsset';
import { gainOrLoss, quantity } from './figures';

export type Row = readonly [label: string, value: string];

/** One holding as the portfolio lists it. */
export type AssetEntry = {
  readonly title?: string;
  readonly rows: readonly Row[];
  /** What its own page shows; cash and commitments have none. */
  readonly asset?: SelectedAsset;
};

type AssetCategory = {
  readonly title: string;
  readonly entriesOf: (portfolio: InvestmentDetails) => readonly AssetEntry[];
};

const inCurrency = (currency: string, amount: string) =>
  `${currency} ${formatKnownMoney(amount)}`.trim();

const stock = (it: StockPosition): SelectedAsset => ({
  title: it.securityCode,
  description: it.securityDescription,
  quantityNominal: it.unitsHeld,
  currentValue: it.marketValue,
  currentMarketValue: it.marketPrice,
  unrealizedGainOrLoss: it.unrealizedGainLossAmount,
  currency: it.securityCurrency,
  price: it.averageUnitPrice,
  cost: it.averageCost,
  date: it.lastUpdate,
});

const fund = (it: FundHolding): SelectedAsset => ({
  title: it.fundName,
  description: it.fundDescription.toUpperCase(),
  quantityNominal: it.quantityNominal,
  currentValue: it.currentValue,
  currentMarketValue: it.currentPrice,
  unrealizedGainOrLoss: it.unrealizedGainOrLoss,
  currency: it.currency,
  price: it.averagePurchasePrice,
  cost: it.purchaseCost,
});

const bond = (it: BondHolding): SelectedAsset => ({
  title: it.bondName.split(' ', 3).join(' '),
  description: it.bondName,
  quantityNominal: it.unitsHeld,
  currentValue: it.marketValue,
  currentMarketValue: it.marketPrice,
  unrealizedGainOrLoss: it.unrealizedGainLossAmount,
  currency: it.bondCurrency,
  price: it.averageUnitPrice,
  cost: it.averageCost,
});

const entry = (asset: SelectedAsset): AssetEntry => ({
  title: [asset.description, asset.currency].filter(Boolean).join(' - '),
  rows: [
    ['Quantity/Nominal:', quantity(asset.quantityNominal)],
    ['Current/Market Value:', formatKnownMoney(asset.currentValue)],
    ['Unrealized Gain/Loss:', gainOrLoss(asset.unrealizedGainOrLoss)],
  ],
  asset,
});

/** The five parts of a portfolio, in their order on screen. */
export const assetCategories: readonly AssetCategory[] = [
  {
    title: 'Cash & Cash Equivalents',
    entriesOf: ({ cash }) =>
      cash.map(it => ({
        rows: [['Current/Market Value:', inCurrency(it.positionCurrency, it.marketValue)]],
      })),
  },
  { title: 'Stocks', entriesOf: ({ stocks }) => stocks.map(it => entry(stock(it))) },
  { title: 'Funds', entriesOf: ({ funds }) => funds.map(it => entry(fund(it))) },
  { title: 'Bonds', entriesOf: ({ bonds }) => bonds.map(it => entry(bond(it))) },
  {
    title: 'Commitment',
    entriesOf: ({ commitments }) =>
      commitments.map(it => ({
        title: it.commitmentDescription,
        rows: [['Current Value', inCurrency(it.commitmentCurrency, it.commitmentValuation)]],
      })),
  },
];
