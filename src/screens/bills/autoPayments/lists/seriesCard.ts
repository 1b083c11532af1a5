import type { CardListItem } from '@/components/accountCard/CardListItem';
import { formatSum, isKnown } from '@/shared/money/money';
import type { RecurringPayment } from '@/shared/types/payments';
import { frequencyCoded } from '../frequencies';

/** A series without a next payment doesn't tell its payee. */
export const nameOfSeries = ({ trqd }: RecurringPayment) => trqd.payeeNickname || 'Auto-Payment';

/** What a `Card` shows of a series. Its dates stand as the bank wrote them, or as short as a card's. */
export function seriesCard(series: RecurringPayment, dates: 'asWritten' | 'short') {
  const { trqd: next, pmtFreq } = series;
  const day = (label: string, value: string | undefined): CardListItem[] =>
    value ? [{ label, value, number: dates === 'asWritten' }] : [];

  const listData: readonly CardListItem[] = [
    ...day('Request Date', series.requestDate),
    ...day('Next Payment', next.date),
    ...day('End Date', series.endDate),
    { label: 'Installments', value: series.totalNoOfInstances, number: true },
    { label: 'Frequency', value: frequencyCoded(pmtFreq)?.text ?? pmtFreq },
  ];
  return {
    topLeft: nameOfSeries(series),
    topRight: isKnown(next.amountPaid) ? formatSum(next.txnCurrency, next.amountPaid) : undefined,
    listData,
    listDataExpandAtCount: listData.length,
  };
}
