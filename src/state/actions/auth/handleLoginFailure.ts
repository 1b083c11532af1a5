import type { Credentials } from '@/platform/storage/credentialStore';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { statusOf } from '@/shared/errors';
import { isRecord } from '@/shared/isRecord';
import { webLinks } from '@/shared/links/webLinks';
import { PopupModal, type PopupModalData } from '@/shared/overlays';
import type { Action } from '../../action';
import { attemptsLeft } from '../../slices/auth/auth';
import type { AppDispatch, Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { toggleActiveModal } from '../global/modal';
import { clearPushNotification } from '../notifications/pushNotification';
import type { Failure } from '../request';
import { onHyperlinkPress, showWebLink } from '../webView/webView';
import {
  invalidPassword,
  invalidPasswordBiometric,
  invalidUsername,
  loginNotAllowed,
} from './auth';
import { restSensor } from './biometricLogin';
import { clearLoginCredentials } from './loginForm';

/** What the customer is told, by the bank's status; whatever isn't here is an error of the server. */
const notices: Readonly<Record<string, Action>> = {
  403: invalidUsername(),
  451: toggleActiveModal('Reset'),
  452: loginNotAllowed(),
  453: toggleActiveModal('Reset'),
  510: toggleActiveModal('Unavailable'),
};

/** Tells the customer why they aren't logged in, and the way on. */
export const handleLoginFailure =
  ({ reason, error }: Failure, credentials: Credentials, { isBiometric = false } = {}): Thunk =>
  dispatch => {
    // A later login must not follow the notification that opened the app for this one.
    dispatch(clearPushNotification());

    if (reason !== 'failed') return;
    const status = statusOf(error);
    const isPasswordWrong = isWrongPassword(error);
    // The other answer is to an unknown username.
    if (isPasswordWrong || status === '403') void dispatch(restSensor(credentials));
    if (isPasswordWrong) {
      const attempts = attemptsOf(error);
      if (isBiometric) askForNewPassword(attempts, dispatch);
      else tellAttemptsLeft(attempts, dispatch);
    } else if (status === '419') {
      tellPasswordExpired(dispatch);
    } else {
      dispatch(notices[status] ?? serverError());
    }
  };

const isWrongPassword = (error: unknown) =>
  statusOf(error) === '401' &&
  isRecord(error) &&
  String(error.detail).toLowerCase() === 'username or password incorrect';

/** How many attempts have failed so far, where the bank says so. */
function attemptsOf(error: unknown): number | undefined {
  const attempts = isRecord(error) ? Number.parseInt(String(error.attempts), 10) : Number.NaN;
  return Number.isNaN(attempts) ? undefined : attempts;
}

function askForNewPassword(attempts: number | undefined, dispatch: AppDispatch) {
  dispatch(invalidPasswordBiometric(attempts));
  // Who is mistaken in the settings has no password there yet: the one that is kept may be another's.
  const isInSettings = router.getCurrentRoute() === sceneNames.SETTINGS;
  dispatch(
    toggleActiveModal(
      isInSettings
        ? 'EnableBiometricAuthenticationWithPassword'
        : 'PasswordChangedForBiometricLogin',
    ),
  );
}

function tellAttemptsLeft(attempts: number | undefined, dispatch: AppDispatch) {
  PopupModal.show('InvalidPassword', {
    ...(attempts !== undefined && {
      body: `You will be locked out after ${attemptsLeft(attempts)} more failed login attempts.`,
      ...(attemptsLeft(attempts) === 1 && lastChance(dispatch)),
    }),
  });
  dispatch(invalidPassword(attempts));
}

const lastChance = (dispatch: AppDispatch): PopupModalData => ({
  yesButtonText: 'Reset Password',
  yesButtonAction() {
    logEvent('Reset_Password_Tapped');
    dispatch(onHyperlinkPress(webLinks.resetPassword));
  },
  noButtonText: 'Try Again',
});

function tellPasswordExpired(dispatch: AppDispatch) {
  PopupModal.show('PasswordExpired', {
    yesButtonAction() {
      dispatch(clearLoginCredentials());
      dispatch(showWebLink(webLinks.signIn));
    },
    noButtonAction: () => dispatch(clearLoginCredentials()),
  });
}
