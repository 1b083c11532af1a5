import { bankNow, readBankTime } from '@/shared/dates/bankTime';
import type { TokenInfo } from '@/shared/types/auth';
import { actionTypes } from '../../actionTypes';
import { load } from '../load';

type TokenStanding = 'missing' | 'pinNotSet' | 'expired' | 'usable';

/** How things stand with the security token of somebody who logs in. */
export function tokenStanding(token: TokenInfo): TokenStanding {
  if (!token.hasToken) return 'missing';
  if (token.isPinSet === false) return 'pinNotSet';
  return hasExpired(token) && token.tokenSerialNumber ? 'expired' : 'usable';
}

type TokenDates = Pick<TokenInfo, 'softTokenDistribution' | 'expirationDate'>;

export function hasExpired({ softTokenDistribution, expirationDate }: TokenDates): boolean {
  const expiry = softTokenDistribution ? softTokenDistribution.expireDate : expirationDate;
  // A token without a date is taken for a good one, which keeps nobody out.
  return Boolean(expiry) && readBankTime(String(expiry)).isSameOrBefore(bankNow());
}

/** Loads what the bank knows of the customer's security token. */
export const getTokenInfo = load(actionTypes.GetTokenInfo, api => api.getTokenInfo());
