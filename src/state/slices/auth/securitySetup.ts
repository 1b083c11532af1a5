import type { AnswerOf } from '@/networkRequests/BankApi';
import type { SoftTokenAssignment, TokenInfo } from '@/shared/types/auth';
import { actionTypes } from '../../actionTypes';
import { errorText, slice } from '../../slice';

const notStarted = {
  softTokenLink: null as SoftTokenAssignment | null,
  token: null as TokenInfo | null,
  /** Whether a hard token was asked for; null until the bank said so. */
  tokenRequest: null as boolean | null,
  error: null as string | null,
};

/** How far the customer is with getting a security token. */
export const securitySetup = slice(notStarted, {
  [actionTypes.CheckToken.SUCCESS]: (token: AnswerOf<'checkIfTokenAssigned'>) => ({ token }),
  [actionTypes.CheckHardTokenRequested.SUCCESS]: (
    answer: AnswerOf<'checkIfHardTokenRequested'>,
  ) => ({ tokenRequest: answer?.requested ?? null }),
  [actionTypes.RequestHardToken.SUCCESS]: () => ({ tokenRequest: true }),
  [actionTypes.RequestHardToken.FAILURE]: (error: unknown) => ({ error: errorText(error) }),
  [actionTypes.RequestHardToken.CLEAR]: () => ({ error: null }),
  // It takes the place of whatever the customer held, also of a soft token that was never linked.
  [actionTypes.AssignHardToken.SUCCESS]: () => ({
    token: { hasToken: true, tokenType: 'hard' as const },
  }),
  [actionTypes.AssignSoftToken.SUCCESS]: (softTokenLink: AnswerOf<'assignSoftToken'>) => ({
    softTokenLink,
  }),
  [actionTypes.UnAssignRsaToken.SUCCESS]: () => ({ token: null }),
  [actionTypes.RsaTokenSwitchUnassign.SUCCESS]: () => ({ token: null }),
  [actionTypes.SetupRsaProfile.CLEAR]: () => notStarted,
});
