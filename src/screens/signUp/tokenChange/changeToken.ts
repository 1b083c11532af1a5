import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { Applicant } from '@/shared/types/signUp';
import { rsaTokenSwitchUnassign, unAssignRsaToken } from '@/state/actions/auth/releaseToken';
import { hasExpired } from '@/state/actions/auth/tokenStanding';
import { verifyUser } from '@/state/actions/signUp/verifyUser';
import type { Thunk } from '@/state/thunk';
import { encryptPin } from '../identity/encryptPin';
import { progressMapping } from '../token/ringValues';

/** A token that still works proves who its holder is; for an expired one their card has to. */
export const changeHeldToken = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (hasExpired(getState().tokenInfo)) router.push(sceneNames.USER_VERIFICATION);
  else await dispatch(replaceToken(rsaTokenSwitchUnassign));
};

export const changeExpiredToken =
  ({ cardNumber, trn, pin }: Applicant): Thunk<Promise<void>> =>
  async dispatch => {
    const encrypted = await encryptPin(pin);
    if (!encrypted) return;
    const proof = await dispatch(verifyUser({ debitSubString: cardNumber, trn, pin: encrypted }));
    if (proof.ok) await dispatch(replaceToken(unAssignRsaToken));
  };

const replaceToken =
  (release: typeof unAssignRsaToken): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(release(getState().tokenInfo.tokenSerialNumber ?? ''));
    if (outcome.ok) router.push(sceneNames.SIGN_UP_SELECT_TOKEN_TYPE, { progressMapping });
  };
