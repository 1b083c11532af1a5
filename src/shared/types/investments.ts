/** Every figure of an investment is a decimal text; an absent one is "". */
export type CapitalMarketAccount = {
  readonly accountNumber: string;
  readonly accountNames: readonly string[];
  readonly currency: string;
  readonly portfolioAmount: string;
};

export type CapitalMarketListing = {
  readonly investorName: string;
  readonly valuationCurrency: string;
  readonly accounts: readonly CapitalMarketAccount[];
};

export type CashPosition = {
  readonly positionCurrency: string;
  readonly marketValue: string;
};

export type StockPosition = {
  readonly securityCode: string;
  readonly securityDescription: string;
  readonly securityCurrency: string;
  readonly unitsHeld: string;
  readonly marketValue: string;
  readonly marketPrice: string;
  readonly unrealizedGainLossAmount: string;
  readonly averageUnitPrice: string;
  readonly averageCost: string;
  /** An ISO date-time. */
  readonly lastUpdate: string;
};

export type FundHolding = {
  readonly fundName: string;
  readonly fundDescription: string;
  readonly currency: string;
  readonly quantityNominal: string;
  readonly currentValue: string;
  readonly currentPrice: string;
  readonly unrealizedGainOrLoss: string;
  readonly averagePurchasePrice: string;
  readonly purchaseCost: string;
};

export type BondHolding = {
  readonly bondName: string;
  readonly bondCurrency: string;
  readonly unitsHeld: string;
  readonly marketValue: string;
  readonly marketPrice: string;
  readonly unrealizedGainLossAmount: string;
  readonly averageUnitPrice: string;
  readonly averageCost: string;
};

export type InvestmentCommitment = {
  readonly commitmentDescription: string;
  readonly commitmentCurrency: string;
  readonly commitmentValuation: string;
};

export type InvestmentDetails = {
  readonly investorNames: readonly string[];
  readonly accountNumber: string;
  readonly valuationCurrency: string;
  readonly availableCash: string;
  readonly totalCashValuation: string;
  readonly totalStocks: string;
  readonly totalBonds: string;
  readonly totalCash: string;
  readonly totalOther: string;
  readonly totalRepos: string;
  readonly totalFunds: string;
  readonly totalCommitments: string;
  readonly cash: readonly CashPosition[];
  readonly stocks: readonly StockPosition[];
  readonly funds: readonly FundHolding[];
  readonly bonds: readonly BondHolding[];
  readonly others: readonly unknown[];
  readonly commitments: readonly InvestmentCommitment[];
};
