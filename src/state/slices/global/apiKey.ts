import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** The API key, encrypted for the bank; empty until that is done. */
export const apiKey = slice(
  { apiKey: '' },
  { [actionTypes.SET_API_KEY]: (apiKey: string) => ({ apiKey }) },
);
