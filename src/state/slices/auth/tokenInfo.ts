import type { TokenInfo } from '@/shared/types/auth';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** The bank's word on the token, field by field; null where it said nothing. */
const read = (info?: Partial<TokenInfo> | null) => ({
  softTokenDistribution: info?.softTokenDistribution ?? null,
  resyncRequired: info?.resyncRequired ?? null,
  locked: info?.locked ?? null,
  tokenSerialNumber: info?.tokenSerialNumber ?? null,
  expirationDate: info?.expirationDate ?? null,
});

/** The customer's security token. */
export const tokenInfo = slice(read(), {
  [actionTypes.GetTokenInfo.SUCCESS]: read,
  [actionTypes.GetTokenInfo.FAILURE]: () => read(),
});
