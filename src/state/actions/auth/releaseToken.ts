import { actionTypes } from '../../actionTypes';
import type { AppState } from '../../rootReducer';
import { changeAtBank } from '../changeAtBank';
import { checkIfTokenAssigned } from './checkToken';

const manner = {
  reload: checkIfTokenAssigned,
  isAnswerEnough: true,
  isMade: ({ securitySetup }: AppState) => securitySetup.token?.hasToken === false,
};

/** Releases the token of a customer who has proved who they are. */
export const unAssignRsaToken = changeAtBank(
  actionTypes.UnAssignRsaToken,
  (api, serialNumber: string) => api.unAssignRsaToken(serialNumber),
  { ...manner, sensitive: false },
);

/** Releases a token that still works; its code is the proof. */
export const rsaTokenSwitchUnassign = changeAtBank(
  actionTypes.RsaTokenSwitchUnassign,
  (api, serialNumber: string) => api.rsaTokenSwitchUnassign(serialNumber),
  manner,
);
