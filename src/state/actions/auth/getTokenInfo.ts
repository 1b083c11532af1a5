import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Loads what the bank knows of the customer's security token. */
export const getTokenInfo = request(actionTypes.GetTokenInfo, api => api.getTokenInfo());
