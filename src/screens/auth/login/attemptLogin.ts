import { pushMessages } from '@/platform/services/pushMessages';
import { credentials } from '@/platform/storage/secureStorage';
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
import { setBiometryAuthenticationStatus } from '@/state/actions/global/global';
import type { Thunk } from '@/state/thunk';

export type Attempt = {
  /** The phone's sensor has recognised its customer, whose stored password is sent. */
  readonly biometric: boolean;
};

/** Logs in with what is typed or stored, unless the app is outdated or the password is to be typed. */
export const attemptLogin =
  ({ biometric }: Attempt): Thunk<Promise<void>> =>
  async dispatch => {
    logEvent('Log-In button');
    await dispatch(endLeftSession());
    await pushMessages.requestPermission().catch(() => {});

    if (biometric) {
      const prompt = await readPasswordPrompt();
      countBiometricLogin(prompt);
      const period = overduePeriod(prompt);
      if (period) return askForPassword(period);
    }

    const stored = biometric ? await credentials.read() : null;
    const details = {
      username: stored?.username || formEvents.textOf(formConstants.login, 'username').trim(),
      password: stored?.password || formEvents.textOf(formConstants.login, 'password'),
      biometric,
    };
    // Nothing is stored any more: the button asks for the password again.
    if (!details.password) return void dispatch(setBiometryAuthenticationStatus(false));
    if (!(await dispatch(checkForUpdates()))) return;
    const outcome = await dispatch(login(details));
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
