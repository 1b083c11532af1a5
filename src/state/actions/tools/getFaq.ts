import { requestTypes } from '../../actionTypes';
import { request } from '../request';

/** Loads the bank's answers to frequent questions; they need no login. */
export const getFaq = request(requestTypes('GET_FAQ'), api => api.getFaq(), {
  serverError: 'every',
});
