import type { FxRate } from '../types/tools';
import { homeCurrency } from './currencies';

/** The bank exchanges only from or into Jamaican dollars. */
export const canBeExchanged = (one: string, other: string): boolean =>
  one === other || one === homeCurrency || other === homeCurrency;

/** Jamaican dollars for one unit: "CNS" when the bank sells it, "CNB" when it buys it. */
const findRate = (
  rates: readonly FxRate[],
  currency: string | undefined,
  rateCode: 'CNS' | 'CNB',
): number | undefined =>
  rates.find(rate => rate.baseCurrency === currency && rate.rateCode === rateCode)?.units;

/**
 * "sell" turns a foreign amount into Jamaican dollars, "buy" Jamaican dollars into the foreign currency.
 * Undefined without a rate.
 */
export function convertCurrency(
  amount: number,
  currency: string,
  direction: 'buy' | 'sell',
  rates: readonly FxRate[],
): number | undefined {
  const rate = findRate(rates, currency, direction === 'sell' ? 'CNS' : 'CNB');
  if (!rate) return undefined;
  return direction === 'sell' ? amount * rate : amount / rate;
}

/** What a sum of any currency is worth in Jamaican dollars; undefined without a rate. */
export const toHomeCurrency = (amount: number, currency: string, rates: readonly FxRate[]) =>
  currency === homeCurrency ? amount : convertCurrency(amount, currency, 'sell', rates);

/** What a price in Jamaican dollars comes to in any currency; undefined without a rate. */
export const fromHomeCurrency = (amount: number, currency: string, rates: readonly FxRate[]) =>
  currency === homeCurrency ? amount : convertCurrency(amount, currency, 'buy', rates);

export type Exchange = {
  /** In the transfer currency. */
  readonly amount: number;
  readonly rates: readonly FxRate[];
  /** The two that are exchanged. */
  readonly currencies: readonly string[];
  /** The paying account's. */
  readonly sourceCurrency: string;
  readonly transferCurrency: string;
};

type Conversion = {
  /** The amount in the other currency, not rounded. */
  readonly value: number;
  /** The bank sells to accounts in Jamaican dollars, and buys from others. */
  readonly rate: number;
};

/** An amount between Jamaican dollars and another currency; undefined without that one's two rates. */
export function convertToDifferentCurrency({
  amount,
  rates,
  currencies,
  sourceCurrency,
  transferCurrency,
}: Exchange): Conversion | undefined {
  if (!currencies.includes(homeCurrency)) return undefined;
  const foreignCurrency = currencies.find(currency => currency !== homeCurrency);
  const sellingRate = findRate(rates, foreignCurrency, 'CNS');
  const buyingRate = findRate(rates, foreignCurrency, 'CNB');
  if (!sellingRate || !buyingRate) return undefined;

  const rate = sourceCurrency === homeCurrency ? sellingRate : buyingRate;
  const value = transferCurrency === homeCurrency ? amount / rate : amount * rate;
  return { value, rate };
}
