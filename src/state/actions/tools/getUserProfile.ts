import { actionTypes } from '../../actionTypes';
import { load } from '../load';

/** Loads the customer's name, and the bank's clock. */
export const getUserProfile = load(actionTypes.UserProfile, async api => ({
  ...(await api.getUserProfile()),
  receivedAt: Date.now(),
}));

/** Loads the customer's tax number, address and contact details. */
export const getUserProfileInfo = load(
  actionTypes.GetUserProfileInfo,
  api => api.getUserProfileInfo(),
  { serverError: 'every' },
);
