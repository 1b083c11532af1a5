import { requestTypes } from '../../actionTypes';
import { request } from '../request';

/**
 * Loads the exchange rates of one pair, or all of them. A failure leaves no rates and no message. Only
 * the answer to the latest question is kept.
 */
export const getFxRates = request(
  requestTypes('GET_FXRATES'),
  async (api, ...pair: [] | [currencyA: string, currencyB: string]) => ({
    rates: await api.getFxRates(...pair),
    receivedAt: Date.now(),
  }),
  { place: () => null },
);
