import type { FxRate } from '../types/tools';

/** The bank keeps its books in it, and exchanges only from or into it. */
export const homeCurrency = 'JMD';

const currencyNames = new Map([
  ['ANG', 'Netherland Antillean Guilder'],
  ['AUD', 'Australian Dollar'],
  ['AWG', 'Aruban Florin'],
  ['BBD', 'Barbadian Dollar'],
  ['BMD', 'Bermudan Dollar'],
  ['BSD', 'Bahamian Dollar'],
  ['BZD', 'Belize Dollar'],
  ['CAD', 'Canadian Dollar'],
  ['EUR', 'Euro'],
  ['GBP', 'British Pound'],
  ['JMD', 'Jamaican Dollar'],
  ['USD', 'US Dollar'],
  ['XCD', 'Eastern Caribbean Dollar'],
]);

/** The English name of a currency, or the code itself. */
export const getCurrencyName = (code: string): string =>
  currencyNames.get(code.toUpperCase()) ?? code;

/** The currencies that the converter knows, in its order. */
const mainCurrencies = ['USD', 'GBP', 'CAD', 'EUR', 'KYD', 'TTD', 'JPY'];

/** All rates of one pair of currencies: the bank sells, buys cash and buys cheques. */
export type GroupedRate = Pick<FxRate, 'baseCurrency' | 'counterCurrency'> & {
  readonly CNS?: number;
  readonly CAB?: number;
  readonly CNB?: number;
};

export const getMainCurrencies = (rates: readonly FxRate[]): FxRate[] =>
  rates.filter(rate => mainCurrencies.includes(rate.baseCurrency));

/** The rates by pair ("USDJMD"), in the order of the main currencies. */
export function generateGroupedRates(
  rates: readonly FxRate[],
): Readonly<Record<string, GroupedRate>> {
  const place = (rate: FxRate) => mainCurrencies.indexOf(rate.baseCurrency);
  const groups: Record<string, GroupedRate> = {};
  for (const rate of [...rates].sort((a, b) => place(a) - place(b))) {
    const { baseCurrency, counterCurrency, rateCode, units } = rate;
    const pair = baseCurrency + counterCurrency;
    groups[pair] = { ...groups[pair], baseCurrency, counterCurrency, [rateCode]: units };
  }
  return groups;
}
