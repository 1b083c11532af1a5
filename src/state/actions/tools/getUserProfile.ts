import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Loads the customer's name, and the bank's clock. */
export const getUserProfile = request(actionTypes.UserProfile, async api => ({
  ...(await api.getUserProfile()),
  receivedAt: Date.now(),
}));

/** Loads the customer's tax number, address and contact details. */
export const getUserProfileInfo = request(
  actionTypes.GetUserProfileInfo,
  api => api.getUserProfileInfo(),
  { serverError: 'every' },
);
