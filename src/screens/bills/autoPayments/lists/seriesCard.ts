import type { CardListItem } from '@/components/accountCard/CardListItem';
import { formatSum } from '@/shared/money/money';
import type { RecurringPayment } from '@/shared/types/payments';
import { frequencyCoded } from '../frequencies';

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
    topLeft: next.payeeNickname,
    topRight: formatSum(next.txnCurrency, next.amountPaid),
    listData,
    listDataExpandAtCount: listData.length,
  };
}
