import { useEffect, useState } from 'react';
import type { FxRate } from '@/shared/types/tools';
import { getFxRates } from '@/state/actions/tools/getFxRates';
import { useAppDispatch } from '@/state/hooks';
import { isJMDCrossCurrencyTransaction } from './checkCardPayment';

type Answer = { readonly sourceCurrency: string; readonly rates: readonly FxRate[] };

/**
 * The rates between the card's currency and the source's, asked for whenever that pair changes.
 * They are kept here, as the store holds whichever pair was asked for last.
 */
export function useRates(cardCurrency: string, sourceCurrency = '') {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<Answer>();
  const isNeeded = isJMDCrossCurrencyTransaction(cardCurrency, sourceCurrency);
  const rates = answer?.sourceCurrency === sourceCurrency ? answer.rates : undefined;
  const isFetching = isNeeded && !rates;

  useEffect(() => {
    if (!isFetching) return;
    let isWanted = true;
    void dispatch(getFxRates(cardCurrency, sourceCurrency)).then(outcome => {
      if (isWanted) setAnswer({ sourceCurrency, rates: outcome.ok ? outcome.data.rates : [] });
    });
    return () => {
      isWanted = false;
    };
  }, [dispatch, isFetching, cardCurrency, sourceCurrency]);

  return { isNeeded, isFetching, rates: rates ?? [], reload: () => setAnswer(undefined) };
}

export type Rates = ReturnType<typeof useRates>;
