/*
 * Defines the dialogs about biometric login as data: the offer after a login, the question about
 * automatic login, the ways to the phone's settings, and the two that ask for a password. Wording
 * that depends on the sensor is worked out in `withCustomData` from the current state, while fixed
 * wording stands in the entry itself. The buttons dispatch the setting, and the offer also writes
 * or needs the stored credentials. The password dialogs have no "yes" action here, since
 * `PasswordQuestion` submits the password itself.
 */
import { images } from '@/assets/images/images';
import { opening } from '@/platform/otherApps/opening';
import { credentials } from '@/platform/storage/secureStorage';
import { PopupSnackbar } from '@/shared/overlays';
import { biometricWords } from '@/shared/texts/biometricWords';
import { errorMessages } from '@/shared/texts/texts';
import { clearLoginError } from '@/state/actions/auth/auth';
import { setAutomaticLogin, setBiometricLogin } from '@/state/actions/auth/biometricLogin';
import { serverError } from '@/state/actions/global/global';
import { keptCredentials } from '@/state/actions/session/keptCredentials';
import { logout } from '@/state/actions/session/logout';
import type { AppState } from '@/state/rootReducer';
import { BiometricOffer } from '../BiometricOffer';
import type { CatalogueEntry } from '../CatalogueEntry';
import { PasswordQuestion } from '../PasswordQuestion';

/**
 * Takes `getState` and not a finished value, so the kind of sensor is read when a dialog is raised
 * and not when the module loads.
 */
const wordsOf = (getState: () => AppState) => biometricWords(getState().global.biometryType);

/** Made once after a login; closing it without an answer lets it come again. */
const offer: CatalogueEntry = {
  name: 'EnableBiometricAuthentication',
  yesButtonText: 'Enable',
  noButtonText: 'Dismiss',
  isNoButtonAChoice: true,
  withCustomData: ({ getState }) => {
    const { title, sentence, picture } = wordsOf(getState);
    // Taken while the dialog is being built; the "Enable" action below closes over the result and
    // does not ask for it again.
    const loggedInWith = keptCredentials.take();
    return {
      header: `Enable ${title} Login`,
      body: (
        <BiometricOffer
          picture={images[picture]}
          offer={`Use ${sentence} to quickly log in to the ZAV Mobile App.`}
        />
      ),
      yesButtonAction: async ({ dispatch }) => {
        // Without credentials nothing is written and the value stays falsy, so that case ends in
        // the same error as a failed write. The setting is switched on only after the write has
        // succeeded, or the app would offer a login for which no password is kept.
        const isKept = loggedInWith && (await credentials.replace(loggedInWith));
        if (!isKept) return void dispatch(serverError());
        void dispatch(setBiometricLogin(true));
        PopupSnackbar.show(`You can now login with ${sentence}!`);
      },
      // Refusing is stored as a choice too, and the customer is told where to change it. Nothing
      // is written to the credentials here.
      noButtonAction: ({ dispatch }) => {
        void dispatch(setBiometricLogin(false));
        PopupSnackbar.show(
          `${title} Login disabled. You can always change this on the Settings page.`,
          PopupSnackbar.Duration.MEDIUM,
        );
      },
    };
  },
};

const automaticLogin: CatalogueEntry = {
  name: 'DisableAutomaticBiometricLogin',
  yesButtonText: 'Yes, Continue',
  noButtonText: 'Disable',
  isNoButtonAChoice: true,
  // Both answers change only whether the login starts by itself; biometric login as such and the
  // stored password are left alone. No picture is passed, so the body is text only.
  withCustomData: ({ getState }) => {
    const { title, sentence } = wordsOf(getState);
    return {
      header: `Continue Automatically Logging In With ${title}?`,
      body: (
        <BiometricOffer
          offer={`Would you like to continue using ${sentence} to automatically login to the ZAV Mobile App?`}
        />
      ),
      yesButtonAction: ({ dispatch }) => {
        dispatch(setAutomaticLogin(true));
        PopupSnackbar.show(
          `Great! You'll continue to enjoy automatically logging in with ${sentence}.`,
        );
      },
      noButtonAction: ({ dispatch }) => {
        dispatch(setAutomaticLogin(false));
        PopupSnackbar.show(
          `You will no longer be automatically logged in with ${sentence}. You can always change this on the Settings page.`,
          PopupSnackbar.Duration.MEDIUM,
        );
      },
    };
  },
};

/**
 * Spread into the entries that send the customer out of the app. A field that differs must be
 * written after the spread, since the later one wins.
 */
const goToSettings = {
  yesButtonText: 'Go To Settings',
  yesButtonAction: () => void opening.appSettings(),
  noButtonText: 'Dismiss',
};

export const biometrics: readonly CatalogueEntry[] = [
  offer,
  automaticLogin,
  {
    name: 'EnableBiometricAuthenticationInSettings',
    ...goToSettings,
    withCustomData: ({ getState }) => {
      const { title } = wordsOf(getState);
      return {
        header: `Enable ${title} in Settings`,
        body: `You've disabled ${title} for the ZAV Mobile App. Go to settings to turn it back on.`,
      };
    },
  },
  {
    name: 'EnrollBiometric',
    ...goToSettings,
    // Replaces the action from the spread above: a finger or face is registered in the phone's own
    // lock settings, not in those of the app.
    yesButtonAction: () => void opening.lockSettings(),
    withCustomData: ({ getState }) => {
      const { registered, registeredMany } = wordsOf(getState);
      return {
        header: `Register ${registered} in Settings`,
        body: `You have't registered any ${registeredMany} for your device. Go to settings and register one.`,
      };
    },
  },
  {
    name: 'EnableBiometricAuthenticationWithPassword',
    body: <PasswordQuestion request="Confirm your login password" />,
    yesButtonText: 'Enable',
    noButtonText: 'Dismiss',
    // Dismissing also clears the login error, so that a failed try does not show again when the
    // dialog is next opened. For a disabled account it ends in a logout as well.
    noButtonAction: ({ dispatch, getState }) => {
      // Read before the error is cleared, because the comparison needs the message that is still
      // in the store.
      const isDisabled = getState().auth.error === errorMessages.accountDisabled;
      dispatch(clearLoginError());
      if (isDisabled) dispatch(logout());
    },
    withCustomData: ({ getState }) => ({ header: `${wordsOf(getState).title} Login` }),
  },
  {
    name: 'PasswordChangedForBiometricLogin',
    header: 'Password Changed for Your Account',
    body: <PasswordQuestion request="Enter your new login password" />,
    yesButtonText: 'Update',
    noButtonText: 'Dismiss',
    // The stored password is out of date, so refusing to enter the new one removes the credentials
    // and switches biometric login off. Leaving either in place would let the app go on trying the
    // old password.
    noButtonAction: ({ dispatch }) => {
      dispatch(clearLoginError());
      void credentials.remove();
      void dispatch(setBiometricLogin(false));
    },
  },
];
