import { date } from '@/shared/dates/dates';
import type { TokenInfo } from '@/shared/types/auth';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

export type TokenStanding = 'missing' | 'pinNotSet' | 'expired' | 'usable';

/** How things stand with the security token of somebody who logs in. */
export function tokenStanding(token: TokenInfo): TokenStanding {
  if (!token.hasToken) return 'missing';
  if (token.isPinSet === false) return 'pinNotSet';

  const { softTokenDistribution, expirationDate, tokenSerialNumber } = token;
  const expiry = softTokenDistribution ? softTokenDistribution.expireDate : expirationDate;
  // A token without a date is taken for a good one, which keeps nobody out.
  const isExpired = Boolean(expiry) && date(expiry).isBefore();
  return isExpired && tokenSerialNumber ? 'expired' : 'usable';
}

/** Loads what the bank knows of the customer's security token. */
export const getTokenInfo = request(actionTypes.GetTokenInfo, api => api.getTokenInfo());
