import type { ParticipatingBank } from '../../shared/types/transfers';
import { actionTypes } from '../actionTypes';
import { requestCases, slice } from '../slice';

export const beneficiaries = slice(
  {
    state: '',
    isFetching: false,
    error: null as unknown,
    participatingBanks: [] as readonly ParticipatingBank[],
  },
  {
    ...requestCases(
      actionTypes.ParticipatingBanks,
      (participatingBanks: readonly ParticipatingBank[]) => ({ participatingBanks }),
    ),
    [actionTypes.CLEAR_BENEFICIARY]: () => ({ state: '', error: null }),
  },
);
