import type {
  BondHolding,
  CashPosition,
  FundHolding,
  InvestmentCommitment,
  InvestmentDetails,
  StockPosition,
} from '@/shared/types/investments';
import { filledRecord, listOrNone, record, textsOrEmpty } from '../answers';

const cash = record<CashPosition>(textsOrEmpty('positionCurrency', 'marketValue'));

const securityFigures = textsOrEmpty(
  'unitsHeld',
  'marketValue',
  'marketPrice',
  'unrealizedGainLossAmount',
  'averageUnitPrice',
  'averageCost',
);

const stock = record<StockPosition>({
  ...textsOrEmpty('securityCode', 'securityDescription', 'securityCurrency', 'lastUpdate'),
  ...securityFigures,
});

const bond = record<BondHolding>({
  ...textsOrEmpty('bondName', 'bondCurrency'),
  ...securityFigures,
});

const fund = record<FundHolding>(
  textsOrEmpty(
    'fundName',
    'fundDescription',
    'currency',
    'quantityNominal',
    'currentValue',
    'currentPrice',
    'unrealizedGainOrLoss',
    'averagePurchasePrice',
    'purchaseCost',
  ),
);

const commitment = record<InvestmentCommitment>(
  textsOrEmpty('commitmentDescription', 'commitmentCurrency', 'commitmentValuation'),
);

/** Reads what an investment account is made of: any of its lists and figures may be missing. */
export const portfolio = filledRecord<InvestmentDetails>({
  ...textsOrEmpty('accountNumber', 'valuationCurrency', 'availableCash'),
  cash: listOrNone(cash),
  stocks: listOrNone(stock),
  funds: listOrNone(fund),
  bonds: listOrNone(bond),
  commitments: listOrNone(commitment),
});
