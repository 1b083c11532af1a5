import { digitsOf } from '@/shared/texts/strings';
import type { CustomerInfo, UserProfileChanges } from '@/shared/types/profile';
import { actionTypes } from '../../actionTypes';
import { changeAtBank } from '../changeAtBank';
import { getUserProfileInfo } from './getUserProfile';

/** Changes how the bank reaches the customer. */
export const updateUserProfile = changeAtBank(
  actionTypes.UpdateUserProfile,
  (api, changes: UserProfileChanges) => api.updateUserProfile(changes),
  {
    reload: getUserProfileInfo,
    isAnswerEnough: true,
    isMade: ({ userProfile: { details } }, changes) => details !== null && holds(details, changes),
  },
);

const holds = (details: CustomerInfo, changes: UserProfileChanges) =>
  details.email.toLowerCase() === changes.email?.toLowerCase() &&
  digitsOf(details.cellPhone) ===
    [changes.cellPhoneCountryCode, changes.cellPhoneAreaCode, changes.cellPhoneNumber].join('') &&
  digitsOf(details.homePhone) ===
    [changes.homePhoneCountryCode, changes.homePhoneAreaCode, changes.homePhoneNumber].join('');
