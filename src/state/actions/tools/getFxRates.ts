import { requestTypes } from '../../actionTypes';
import { request } from '../request';

/** Loads the exchange rates of one pair, or all of them. A failure leaves no rates and no message. */
export const getFxRates = request(
  requestTypes('GET_FXRATES'),
  (api, ...pair: [] | [currencyA: string, currencyB: string]) => api.getFxRates(...pair),
);
