import { sumMoney } from '@/shared/money/money';
import type {
  BondHolding,
  CapitalMarketListing,
  FundHolding,
  InvestmentDetails,
  StockPosition,
} from '@/shared/types/investments';
import { bankTime } from '../bankClock';

/** Jamaican dollars for one of the currency: what a portfolio is valued at. */
const valuationRates: Readonly<Record<string, number>> = {
  JMD: 1,
  USD: 155.9,
  CAD: 114.2,
  GBP: 197.4,
  EUR: 168.3,
};

const valued = (amount: number, currency: string) => amount * (valuationRates[currency] ?? 1);

const money = (amount: number) => amount.toFixed(2);

const lastClose = () => `${bankTime().subtract({ days: 1 }).format('yyyy-MM-dd')}T18:30:00.000Z`;

function stock(
  [securityCode, securityDescription, securityCurrency]: readonly [string, string, string],
  units: number,
  price: number,
  paid: number,
): StockPosition {
  return {
    securityCode,
    securityDescription,
    securityCurrency,
    unitsHeld: String(units),
    marketPrice: money(price),
    marketValue: money(price * units),
    averageUnitPrice: money(paid),
    averageCost: money(paid * units),
    unrealizedGainLossAmount: money((price - paid) * units),
    lastUpdate: lastClose(),
  };
}

function fund(
  [fundName, fundDescription, currency]: readonly [string, string, string],
  units: number,
  price: number,
  paid: number,
): FundHolding {
  return {
    fundName,
    fundDescription,
    currency,
    quantityNominal: String(units),
    currentPrice: String(price),
    currentValue: money(price * units),
    averagePurchasePrice: String(paid),
    purchaseCost: money(paid * units),
    unrealizedGainOrLoss: money((price - paid) * units),
  };
}

/** Prices of bonds are for 100 of their face value. */
function bond(bondName: string, faceValue: number, price: number, paid: number): BondHolding {
  return {
    bondName,
    bondCurrency: 'USD',
    unitsHeld: String(faceValue),
    marketPrice: money(price),
    marketValue: money((price * faceValue) / 100),
    averageUnitPrice: money(paid),
    averageCost: money((paid * faceValue) / 100),
    unrealizedGainLossAmount: money(((price - paid) * faceValue) / 100),
  };
}

/** A portfolio of a given size, 1 being the customer's larger one. */
function portfolio(accountNumber: string, size: number): InvestmentDetails {
  const cash = [
    ['JMD', 84250.75],
    ['USD', 1260.4],
    ['CAD', 310],
    ['GBP', 95.5],
    ['EUR', 140.25],
  ].map(([currency, amount]) => ({
    positionCurrency: String(currency),
    marketValue: money(Number(amount) * size),
  }));
  const stocks = [
    stock(['HVL', 'HARBOUR VIEW LOGISTICS', 'JMD'], 12000 * size, 24.5, 19.8),
    stock(['BMC', 'BLUE MOUNTAIN COFFEE GROUP', 'JMD'], 5400 * size, 61.2, 66.75),
    stock(['CRT', 'CARIBBEAN REACH TELECOM', 'USD'], 800 * size, 3.45, 2.9),
    stock(['CRT', 'CARIBBEAN REACH TELECOM', 'JMD'], 2000 * size, 536.5, 498.1),
    stock(['PGF', 'PALISADOES GROWTH FOODS', 'JMD'], 9600 * size, 12.05, 14.3),
    stock(['SSP', 'SUNSET SHORE PROPERTIES', 'JMD'], 3000 * size, 44.8, 38),
    stock(['WND', 'WINDWARD ENERGY', 'USD'], 1500 * size, 1.12, 1.25),
  ];
  const funds = [
    fund(['ZCMGF', 'ZAV CAPITAL MARKETS GLOBAL FUND', 'USD'], 420.5 * size, 12.8457, 11.9),
    fund(['ZCMIF', 'ZAV CAPITAL MARKETS INCOME FUND', 'USD'], 1150 * size, 1.2034, 1.185),
    fund(['ZCMHF', 'ZAV CAPITAL MARKETS HOME FUND', 'JMD'], 30500 * size, 15.3021, 15.75),
  ];
  const bonds = [
    bond('GOVERNMENT OF JAMAICA 6.75% APR 28 2028', 10000 * size, 104.25, 101.5),
    bond('GOVERNMENT OF JAMAICA 7.875% JUL 28 2045', 5000 * size, 116.4, 119.1),
    bond('HARBOUR BRIDGE TOLL 5.25% NOV 15 2031', 8000 * size, 98.6, 97.2),
  ];
  const commitments = [
    {
      commitmentDescription: 'MARGIN LOAN SECURED BY PORTFOLIO',
      commitmentCurrency: 'JMD',
      commitmentValuation: money(150000 * size),
    },
  ];

  const sum = (amounts: readonly number[]) => money(sumMoney(amounts));
  const totalCash = sum(cash.map(it => valued(Number(it.marketValue), it.positionCurrency)));
  return {
    investorNames: ['MARLON BENNETT', 'TANYA BENNETT'],
    accountNumber,
    valuationCurrency: 'JMD',
    availableCash: totalCash,
    totalCash,
    totalCashValuation: totalCash,
    totalStocks: sum(stocks.map(it => valued(Number(it.marketValue), it.securityCurrency))),
    totalFunds: sum(funds.map(it => valued(Number(it.currentValue), it.currency))),
    totalBonds: sum(bonds.map(it => valued(Number(it.marketValue), it.bondCurrency))),
    totalCommitments: sum(commitments.map(it => Number(it.commitmentValuation))),
    totalOther: '0.00',
    totalRepos: '0.00',
    cash,
    stocks,
    funds,
    bonds,
    others: [],
    commitments,
  };
}

const worth = ({ totalCash, totalStocks, totalFunds, totalBonds }: InvestmentDetails) =>
  money(Number(totalCash) + Number(totalStocks) + Number(totalFunds) + Number(totalBonds));

const accounts = [
  {
    accountNumber: '102845',
    accountNames: ['MARLON BENNETT', 'TANYA BENNETT', 'PATRICIA BENNETT'],
    size: 1,
  },
  { accountNumber: '098317', accountNames: ['MARLON BENNETT'], size: 0.5 },
];

/** Any number but a known one stands for the larger portfolio. */
export const investmentDetails = (accountNumber: string): InvestmentDetails =>
  portfolio(accountNumber, accounts.find(it => it.accountNumber === accountNumber)?.size ?? 1);

export const capitalMarketAccounts = (): CapitalMarketListing => ({
  investorName: 'MARLON BENNETT',
  valuationCurrency: 'JMD',
  accounts: accounts.map(({ accountNumber, accountNames }) => ({
    accountNumber,
    accountNames,
    currency: 'JMD',
    portfolioAmount: worth(investmentDetails(accountNumber)),
  })),
});
