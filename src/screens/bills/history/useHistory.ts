import { useEffect, useState } from 'react';
import { bankToday } from '@/shared/dates/bankTime';
import { type DateValue, toBankDay } from '@/shared/dates/dates';
import type { PastPayment } from '@/shared/types/payments';
import { getBillPaymentHistory } from '@/state/actions/payments/billPaymentHistory';
import { useAppDispatch } from '@/state/hooks';

type Period = { readonly startDate: DateValue; readonly endDate: DateValue };

type History = {
  readonly phase: 'loading' | 'failed' | 'hasMore' | 'ended';
  /** The one last asked for. */
  readonly period: Period;
  readonly payments: readonly PastPayment[];
};

const length = { months: 3 };

function begin(): History {
  const endDate = bankToday();
  return {
    phase: 'loading',
    period: { startDate: endDate.subtract(length), endDate },
    payments: [],
  };
}

const periodBefore = ({ startDate }: Period): Period => ({
  startDate: startDate.subtract(length),
  endDate: startDate.subtract({ days: 1 }),
});

/** The past payments, three months at a time, back to the first period without any. */
export function useHistory() {
  const dispatch = useAppDispatch();
  const [{ phase, period, payments }, setHistory] = useState(begin);

  useEffect(() => {
    if (phase !== 'loading') return;
    const asked = getBillPaymentHistory(toBankDay(period.startDate), toBankDay(period.endDate));
    void dispatch(asked).then(outcome =>
      setHistory({
        period,
        phase: outcome.ok ? phaseAfter(outcome.data) : 'failed',
        payments: outcome.ok ? [...payments, ...outcome.data] : payments,
      }),
    );
  }, [dispatch, phase, period, payments]);

  return {
    phase,
    payments,
    /** Of what was loaded. */
    firstDay: period.startDate,
    loadMore() {
      if (phase === 'hasMore')
        setHistory({ phase: 'loading', period: periodBefore(period), payments });
    },
    retry: () => setHistory({ phase: 'loading', period, payments }),
  };
}

const phaseAfter = (payments: readonly PastPayment[]) =>
  payments.length > 0 ? 'hasMore' : 'ended';

export type HistoryState = ReturnType<typeof useHistory>;
