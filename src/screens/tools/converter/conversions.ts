import { type GroupedRate, generateGroupedRates, homeCurrency } from '@/shared/money/currencies';
import { formatMoney, unknownFigure } from '@/shared/money/money';
import type { FxRate } from '@/shared/types/tools';

/** What an amount is worth in one other currency, ready to be shown. */
export type Conversion = {
  readonly currency: string;
  readonly value: string;
  readonly rateLine: string;
  /** What the bank pays for that currency; it doesn't buy its own. */
  readonly buyRates: readonly { readonly label: string; readonly value: string }[];
};

const priceOf = ({ counterCurrency }: GroupedRate, rate: number | undefined) =>
  rate ? `${counterCurrency} ${formatMoney(rate)}` : unknownFigure;

const rateLine = (group: GroupedRate, rate: number | undefined) =>
  `1 ${group.baseCurrency} = ${priceOf(group, rate)}`;

const sell = (amount: number, group: GroupedRate): Conversion => ({
  currency: group.baseCurrency,
  value: group.CNS ? formatMoney(amount / group.CNS) : unknownFigure,
  rateLine: rateLine(group, group.CNS),
  buyRates: [
    { label: 'Buy (Cash)', value: priceOf(group, group.CAB) },
    { label: 'Buy (Cheque)', value: priceOf(group, group.CNB) },
  ],
});

const buy = (amount: number, group: GroupedRate): Conversion => ({
  currency: homeCurrency,
  value: group.CAB ? formatMoney(amount * group.CAB) : unknownFigure,
  rateLine: rateLine(group, group.CAB),
  buyRates: [],
});

/** Jamaican dollars in every currency that the bank sells, or foreign cash in Jamaican dollars. */
export function convert(
  amount: number,
  from: string,
  rates: readonly FxRate[],
): readonly Conversion[] {
  const groups = generateGroupedRates(rates);
  if (from === homeCurrency) return Object.values(groups).map(group => sell(amount, group));
  const group = groups[from + homeCurrency];
  return group ? [buy(amount, group)] : [];
}
