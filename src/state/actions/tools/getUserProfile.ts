import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Loads the customer's name, and the bank's clock. */
export const getUserProfile = request(actionTypes.UserProfile, api => api.getUserProfile());
