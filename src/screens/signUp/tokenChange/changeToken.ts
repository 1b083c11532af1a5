import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { TokenInfo } from '@/shared/types/auth';
import type { Applicant } from '@/shared/types/signUp';
import { checkIfTokenAssigned } from '@/state/actions/auth/checkToken';
import { rsaTokenSwitchUnassign, unAssignRsaToken } from '@/state/actions/auth/releaseToken';
import { hasExpired } from '@/state/actions/auth/tokenStanding';
import { verifyUser } from '@/state/actions/signUp/verifyUser';
import type { Thunk } from '@/state/thunk';
import { encryptPin } from '../identity/encryptPin';
import { progressMapping } from '../token/ringValues';

/** A token that still works proves who its holder is; for an expired one their card has to. */
export const changeHeldToken = (): Thunk<Promise<void>> => async dispatch => {
  // Asked anew, as a change that was given up has released the token already.
  const check = await dispatch(checkIfTokenAssigned());
  if (!check.ok) return;
  if (hasExpired(check.data)) router.push(sceneNames.USER_VERIFICATION);
  else await dispatch(replaceToken(check.data, rsaTokenSwitchUnassign));
};

export const changeExpiredToken =
  ({ cardNumber, trn, pin }: Applicant): Thunk<Promise<void>> =>
  async dispatch => {
    const encrypted = await encryptPin(pin);
    if (!encrypted) return;
    const proof = await dispatch(verifyUser({ debitSubString: cardNumber, trn, pin: encrypted }));
    if (!proof.ok) return;
    const check = await dispatch(checkIfTokenAssigned());
    if (check.ok) await dispatch(replaceToken(check.data, unAssignRsaToken));
  };

const replaceToken =
  (
    { hasToken, tokenSerialNumber }: TokenInfo,
    release: typeof unAssignRsaToken,
  ): Thunk<Promise<void>> =>
  async dispatch => {
    if (hasToken && !(await dispatch(release(tokenSerialNumber ?? ''))).ok) return;

    // The card's PIN must not lie under the set-up.
    router.leave(sceneNames.USER_VERIFICATION);
    router.push(sceneNames.SIGN_UP_SELECT_TOKEN_TYPE, { progressMapping });
  };
