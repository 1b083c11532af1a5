import { convertCurrency, convertToDifferentCurrency } from '@/shared/money/exchange';
import type { FxRate } from '@/shared/types/tools';
import { bankDay } from '../bankClock';

/** Jamaican dollars for one unit: sold by the bank, bought as cash, bought as a cheque. */
const table: readonly [currency: string, CNS: number, CAB: number, CNB: number][] = [
  ['GBP', 129.9, 125.1, 126.7],
  ['USD', 189.9, 170.21, 171.7],
  ['CAD', 124.9, 114.12, 119.55],
  ['TTD', 64.9, 61.41, 62.7],
  ['EUR', 119.9, 115.81, 116.7],
  ['AUD', 99.5, 96.1, 97.7],
];

const fxRate = (baseCurrency: string, rateCode: string, units: number): FxRate => ({
  baseCurrency,
  counterCurrency: 'JMD',
  date: bankDay(),
  units,
  rateCode,
});

export const currencyRates = (): FxRate[] =>
  table.flatMap(([currency, CNS, CAB, CNB]) => [
    fxRate(currency, 'CNS', CNS),
    fxRate(currency, 'CAB', CAB),
    fxRate(currency, 'CNB', CNB),
  ]);

/** What one pair of currencies is exchanged at. The customer has no other than these two. */
export const fxRates = (): FxRate[] => [fxRate('USD', 'CNS', 124.7), fxRate('USD', 'CNB', 119.7)];

/** What an amount comes to in another currency, as the line under a transfer's amount shows it. */
export function exchange(amount: number, from: string, to: string, sourceCurrency: string): number {
  if (from === to) return amount;
  const conversion = convertToDifferentCurrency({
    amount,
    rates: fxRates(),
    currencies: [from, to],
    sourceCurrency,
    transferCurrency: from,
  });
  return conversion?.value ?? amount;
}

/** What a top-up costs in the paying account's currency, as its screen shows it: by the whole table. */
export const topUpCost = (cost: number, currency: string): number =>
  convertCurrency(cost, currency, 'buy', currencyRates()) ?? cost;
