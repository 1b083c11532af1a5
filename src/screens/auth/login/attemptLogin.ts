import { pushMessages } from '@/platform/services/pushMessages';
import type { Credentials } from '@/platform/storage/credentialStore';
import { logEvent } from '@/shared/analytics/analytics';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import { PopupModal } from '@/shared/overlays';
import { endLeftSession } from '@/state/actions/auth/endLeftSession';
import { login } from '@/state/actions/auth/login';
import { clearLoginCredentials } from '@/state/actions/auth/loginForm';
import {
  countBiometricLogin,
  overduePeriod,
  readPasswordPrompt,
} from '@/state/actions/auth/passwordPrompt';
import { checkForUpdates } from '@/state/actions/configuration/checkForUpdates';
import type { Thunk } from '@/state/thunk';

/**
 * Logs in with what is typed, or with what was stored for the sensor, which has recognised its customer.
 * An outdated app doesn't, nor does the sensor where the password is to be typed again.
 */
export const attemptLogin =
  (stored?: Credentials): Thunk<Promise<void>> =>
  async dispatch => {
    logEvent('Log-In button');
    await dispatch(endLeftSession());
    await pushMessages.requestPermission().catch(() => {});

    if (stored) {
      const prompt = await readPasswordPrompt();
      countBiometricLogin(prompt);
      const period = overduePeriod(prompt);
      if (period) return askForPassword(period);
    }

    const { username, password } = stored ?? {
      username: formEvents.textOf(formConstants.login, 'username').trim(),
      password: formEvents.textOf(formConstants.login, 'password'),
    };
    // A hasty customer may have taken it back since the press.
    if (!password || !(await dispatch(checkForUpdates()))) return;
    const outcome = await dispatch(login({ username, password, biometric: stored !== undefined }));
    if (outcome.ok) dispatch(clearLoginCredentials());
  };

function askForPassword(period: string) {
  PopupModal.show({
    header: 'Password Prompt',
    body: [
      `It's been ${period} since you last logged in with your password. Time to `,
      { bold: 'enter it ' },
      "so you don't forget.",
    ],
    yesButtonText: 'OKAY',
  });
}
