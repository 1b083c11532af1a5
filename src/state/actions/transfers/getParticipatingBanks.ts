import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Loads the other banks, with their branches, that money can be sent to. */
export const getParticipatingBanks = request(
  actionTypes.ParticipatingBanks,
  api => api.getParticipatingOtherBanks(),
  { serverError: 'every' },
);
