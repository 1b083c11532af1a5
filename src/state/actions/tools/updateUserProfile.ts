import type { UserProfileChanges } from '@/shared/types/profile';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Changes how the bank reaches the customer. */
export const updateUserProfile = request(
  actionTypes.UpdateUserProfile,
  (api, changes: UserProfileChanges) => api.updateUserProfile(changes),
  { loader: true, sensitive: true, serverError: 'every' },
);
