import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { endLeftSession } from '@/state/actions/auth/endLeftSession';
import { requireFeature } from '@/state/actions/configuration/features';
import type { Thunk } from '@/state/thunk';

const unavailable = {
  header: 'Sign Up Unavailable',
  body: 'The sign up feature is temporarily unavailable but will be back soon.',
  yesButtonText: 'OKAY',
};

/** Starts the sign-up, where the bank has switched it on. */
export const openSignUp = (): Thunk<Promise<void>> => async dispatch => {
  await dispatch(endLeftSession());
  const isAvailable = await dispatch(requireFeature('signUp', unavailable));
  // An earlier press, or a login, may have led on meanwhile.
  const isOnLogin = router.getCurrentRoute() === sceneNames.LOGIN;
  if (isAvailable && isOnLogin) router.push(sceneNames.SIGN_UP_OPTIONS);
};
