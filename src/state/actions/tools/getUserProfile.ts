import { setBankClock } from '@/shared/dates/bankTime';
import { actionTypes } from '../../actionTypes';
import { load } from '../load';

/** Loads the customer's name, and sets the bank's clock. */
export const getUserProfile = load(actionTypes.UserProfile, async api => {
  const profile = await api.getUserProfile();
  setBankClock(profile.currentDateTime);
  return profile;
});

/** Loads the customer's tax number, address and contact details. */
export const getUserProfileInfo = load(
  actionTypes.GetUserProfileInfo,
  api => api.getUserProfileInfo(),
  { serverError: 'every' },
);
