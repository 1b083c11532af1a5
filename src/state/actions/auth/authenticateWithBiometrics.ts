import { BiometricsError, biometrics } from '@/platform/security/biometrics';
import type { DialogName } from '@/shared/dialogNames';
import { biometricWords } from '@/shared/texts/biometricWords';
import type { Thunk } from '../../thunk';
import { toggleActiveModal } from '../global/modal';

/** Where the phone can't ask, its settings are the way on; whoever cancels is left alone. */
const dialogs: Readonly<Record<string, DialogName>> = {
  NOT_AVAILABLE: 'EnableBiometricAuthenticationInSettings',
  NOT_ENROLLED: 'EnrollBiometric',
};

/** Has the phone's sensor recognise its customer. */
export const authenticateWithBiometrics =
  (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
    const { sentence } = biometricWords(getState().global.biometryType);
    try {
      await biometrics.prompt(`Use ${sentence} to log into the ZAV Mobile App`);
      return true;
    } catch (error) {
      const dialog = error instanceof BiometricsError && dialogs[error.code];
      if (dialog) dispatch(toggleActiveModal(dialog));
      return false;
    }
  };
