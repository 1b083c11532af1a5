import type { AnswerOf } from '@/networkRequests/BankApi';
import type { CustomerInfo } from '@/shared/types/profile';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** Who the customer is. */
export const userProfile = slice(
  {
    isFetching: false,
    firstName: '',
    lastName: '',
    isFetchingProfileInfo: false,
    /** How the bank reaches the customer. */
    details: null as CustomerInfo | null,
  },
  {
    [actionTypes.UserProfile.REQUEST]: () => ({ isFetching: true }),
    [actionTypes.UserProfile.SUCCESS]: (profile: AnswerOf<'getUserProfile'>) => ({
      isFetching: false,
      firstName: profile?.firstName ?? '',
      lastName: profile?.lastName ?? '',
    }),
    [actionTypes.UserProfile.FAILURE]: () => ({ isFetching: false }),

    [actionTypes.GetUserProfileInfo.REQUEST]: () => ({ isFetchingProfileInfo: true }),
    [actionTypes.GetUserProfileInfo.SUCCESS]: (details: AnswerOf<'getUserProfileInfo'>) => ({
      isFetchingProfileInfo: false,
      details,
    }),
    [actionTypes.GetUserProfileInfo.FAILURE]: () => ({ isFetchingProfileInfo: false }),
  },
);
