import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Releases the token of a customer who has proved who they are. */
export const unAssignRsaToken = request(
  actionTypes.UnAssignRsaToken,
  (api, serialNumber: string) => api.unAssignRsaToken(serialNumber),
  { loader: true },
);

/** Releases a token that still works; its code is the proof. */
export const rsaTokenSwitchUnassign = request(
  actionTypes.RsaTokenSwitchUnassign,
  (api, serialNumber: string) => api.rsaTokenSwitchUnassign(serialNumber),
  { loader: true, sensitive: true },
);
