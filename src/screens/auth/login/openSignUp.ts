import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupModal } from '@/shared/overlays';
import { selectIsFeatureAvailable } from '@/state/selectors/features';
import type { Thunk } from '@/state/thunk';

/** Starts the sign-up, where the bank has switched it on. */
export const openSignUp = (): Thunk => (_, getState) => {
  if (selectIsFeatureAvailable(getState(), 'signUp')) {
    router.push(sceneNames.SIGN_UP_OPTIONS);
  } else {
    PopupModal.show({
      header: 'Sign Up Unavailable',
      body: 'The sign up feature is temporarily unavailable but will be back soon.',
      yesButtonText: 'OKAY',
    });
  }
};
