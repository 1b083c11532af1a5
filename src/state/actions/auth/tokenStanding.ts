import { bankNow, readBankTime } from '@/shared/dates/bankTime';
import type { TokenInfo } from '@/shared/types/auth';
import { actionTypes } from '../../actionTypes';
import { load } from '../load';

type TokenStanding = 'missing' | 'pinNotSet' | 'notLinked' | 'expired' | 'usable';

/** How things stand with the security token of somebody who logs in. */
export function tokenStanding(token: TokenInfo): TokenStanding {
  if (!token.hasToken) return 'missing';
  if (token.isPinSet === false) return 'pinNotSet';
  if (isNotLinked(token)) return 'notLinked';
  return hasExpired(token) && token.tokenSerialNumber ? 'expired' : 'usable';
}

/** Who is let in with a token like this is asked to finish its set-up. */
export const isHalfSetUp = (token: TokenInfo): boolean =>
  ['pinNotSet', 'notLinked'].includes(tokenStanding(token));

/** A soft token that no authenticator has taken yet. Where the bank says nothing, it counts as linked. */
export const isNotLinked = ({ tokenType, isLinkedToRSAApp }: TokenInfo) =>
  tokenType === 'soft' && isLinkedToRSAApp === false;

type TokenDates = Pick<TokenInfo, 'softTokenDistribution' | 'expirationDate'>;

export function hasExpired({ softTokenDistribution, expirationDate }: TokenDates): boolean {
  const expiry = softTokenDistribution ? softTokenDistribution.expireDate : expirationDate;
  // A token without a date is taken for a good one, which keeps nobody out.
  return Boolean(expiry) && readBankTime(String(expiry)).isSameOrBefore(bankNow());
}

/** Loads what the bank knows of the customer's security token. */
export const getTokenInfo = load(actionTypes.GetTokenInfo, api => api.getTokenInfo());
