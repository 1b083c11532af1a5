import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Asks for a new session token. Without one the session ends at its old time. */
export const extendSession = request(actionTypes.UpdateSessionToken, api => api.extendSession());
