import { BiometricsError, biometrics } from '@/platform/security/biometrics';
import type { Credentials } from '@/platform/storage/credentialStore';
import type { DialogName } from '@/shared/dialogNames';
import { biometricWords } from '@/shared/texts/biometricWords';
import type { Thunk } from '../../thunk';
import { toggleActiveModal } from '../global/modal';
import { watchSession } from '../watchSession';

/** Where the phone can't ask, its settings are the way on; whoever cancels is left alone. */
const dialogs: Readonly<Record<string, DialogName>> = {
  NOT_AVAILABLE: 'EnableBiometricAuthenticationInSettings',
  NOT_ENROLLED: 'EnrollBiometric',
};

/** Has the phone's sensor recognise the customer whose password is kept for it. */
export const authenticateWithBiometrics =
  ({ username }: Credentials): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const { sentence } = biometricWords(getState().global.biometryType);
    try {
      await biometrics.prompt(`Use ${sentence} to log into the ZAV Mobile App`, username);
      // Android keeps the question open while it draws the app anew, which then asks by itself.
      return !isLoggedOut();
    } catch (error) {
      const dialog = error instanceof BiometricsError && dialogs[error.code];
      if (dialog) dispatch(toggleActiveModal(dialog));
      return false;
    }
  };
