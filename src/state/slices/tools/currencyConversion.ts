import { getMainCurrencies } from '@/shared/money/currencies';
import type { FxRate } from '@/shared/types/tools';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

type ReceivedRates = { readonly rates: readonly FxRate[]; readonly receivedAt: number };

const noRates: readonly FxRate[] = [];

export const currencyConversion = slice(
  {
    isFetching: false,
    rates: noRates,
    /** When the last rates came, in milliseconds since 1970. */
    lastUpdated: null as number | null,
  },
  {
    [actionTypes.GET_FXRATES_REQUEST]: () => ({ isFetching: true }),
    [actionTypes.GET_FXRATES_SUCCESS]: (answer: ReceivedRates | null) => ({
      isFetching: false,
      rates: getMainCurrencies(listOf(answer?.rates)),
      lastUpdated: answer?.receivedAt ?? null,
    }),
    [actionTypes.GET_FXRATES_FAILURE]: () => ({ isFetching: false, rates: noRates }),
  },
);
