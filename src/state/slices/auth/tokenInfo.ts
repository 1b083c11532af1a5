import type { TokenInfo } from '@/shared/types/auth';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

/** The bank's word on the token, field by field; null where it said nothing. */
const read = (info?: Partial<TokenInfo> | null) => ({
  hasToken: info?.hasToken ?? null,
  tokenType: info?.tokenType ?? null,
  isPinSet: info?.isPinSet ?? null,
  softTokenDistribution: info?.softTokenDistribution ?? null,
  isLinkedToRSAApp: info?.isLinkedToRSAApp ?? null,
  resyncRequired: info?.resyncRequired ?? null,
  locked: info?.locked ?? null,
  tokenSerialNumber: info?.tokenSerialNumber ?? null,
  expirationDate: info?.expirationDate ?? null,
});

/** The customer's security token. */
export const tokenInfo = slice(
  { isFetching: false, error: null as unknown, ...read(), hasToken: true as boolean | null },
  {
    ...requestCases(actionTypes.GetTokenInfo, read),
    [actionTypes.GetTokenInfo.FAILURE]: (error: unknown) => ({
      isFetching: false,
      error,
      ...read(),
    }),
  },
);
