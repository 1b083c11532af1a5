import type { TokenResync } from '../../../shared/types/auth';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

/** A token that went out of step is set right with two codes, one after the other. */
export const tokenResync = slice(
  {
    isFetching: false,
    error: null as unknown,
    /** What the first code earned; it goes out again with the second. */
    authenticationToken: '',
    wasDismissed: false,
  },
  {
    ...requestCases(actionTypes.TokenResync, (answer: TokenResync | null) => ({
      authenticationToken: answer?.authenticationToken ?? '',
    })),
    ...requestCases(actionTypes.TokenResyncNext, () => ({})),
    [actionTypes.TokenResync.CLEAR]: () => ({ error: null, authenticationToken: '' }),
    [actionTypes.TokenResync.DISMISS]: () => ({ wasDismissed: true }),
  },
);
