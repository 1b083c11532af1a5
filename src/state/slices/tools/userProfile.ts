import type { CustomerInfo, UserProfile } from '@/shared/types/profile';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

type ReceivedProfile = UserProfile & { readonly receivedAt: number };

/** Who the customer is. */
export const userProfile = slice(
  {
    isFetching: false,
    firstName: '',
    lastName: '',
    /** The bank's clock when it last answered; it doesn't go on by itself. */
    currentDateTime: '',
    /** When that answer came, by the phone's clock, in milliseconds since 1970. */
    receivedAt: 0,
    isFetchingProfileInfo: false,
    /** How the bank reaches the customer. */
    details: null as CustomerInfo | null,
  },
  {
    [actionTypes.UserProfile.REQUEST]: () => ({ isFetching: true }),
    [actionTypes.UserProfile.SUCCESS]: (profile: ReceivedProfile | null) => ({
      isFetching: false,
      firstName: profile?.firstName ?? '',
      lastName: profile?.lastName ?? '',
      currentDateTime: profile?.currentDateTime ?? '',
      receivedAt: profile?.receivedAt ?? 0,
    }),
    [actionTypes.UserProfile.FAILURE]: () => ({ isFetching: false }),

    [actionTypes.GetUserProfileInfo.REQUEST]: () => ({ isFetchingProfileInfo: true }),
    [actionTypes.GetUserProfileInfo.SUCCESS]: (details: CustomerInfo) => ({
      isFetchingProfileInfo: false,
      details,
    }),
    [actionTypes.GetUserProfileInfo.FAILURE]: () => ({ isFetchingProfileInfo: false }),
  },
);
