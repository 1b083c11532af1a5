import { useEffect } from 'react';
import { getFxRates } from '@/state/actions/tools/getFxRates';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { isJMDCrossCurrencyTransaction } from './checkCardPayment';

/** The rates between the card's currency and the source's, asked for whenever that pair changes. */
export function useRates(cardCurrency: string, sourceCurrency = '') {
  const dispatch = useAppDispatch();
  const { isFetching, rates } = useAppSelector(state => state.currencyConversion);
  const isNeeded = isJMDCrossCurrencyTransaction(cardCurrency, sourceCurrency);

  useEffect(() => {
    if (isNeeded) void dispatch(getFxRates(cardCurrency, sourceCurrency));
  }, [dispatch, isNeeded, cardCurrency, sourceCurrency]);

  return {
    isNeeded,
    isFetching,
    // What the store holds meanwhile is from an earlier question.
    rates: isFetching ? [] : rates,
    reload: () => dispatch(getFxRates(cardCurrency, sourceCurrency)),
  };
}

export type Rates = ReturnType<typeof useRates>;
