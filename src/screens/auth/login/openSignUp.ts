import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupModal } from '@/shared/overlays';
import { endLeftSession } from '@/state/actions/auth/endLeftSession';
import { checkFeature } from '@/state/actions/configuration/features';
import type { Thunk } from '@/state/thunk';

/** Starts the sign-up, where the bank has switched it on. */
export const openSignUp = (): Thunk<Promise<void>> => async dispatch => {
  await dispatch(endLeftSession());
  const isAvailable = await dispatch(checkFeature('signUp'));
  // An earlier press, or a login, has led on meanwhile.
  if (router.getCurrentRoute() !== sceneNames.LOGIN) return;

  if (isAvailable) {
    router.push(sceneNames.SIGN_UP_OPTIONS);
  } else {
    PopupModal.show({
      header: 'Sign Up Unavailable',
      body: 'The sign up feature is temporarily unavailable but will be back soon.',
      yesButtonText: 'OKAY',
    });
  }
};
