import { requestTypes } from '../../actionTypes';
import { load } from '../load';

/** Loads the bank's answers to frequent questions; they need no login. */
export const getFaq = load(requestTypes('GET_FAQ'), api => api.getFaq(), {
  serverError: 'every',
});
