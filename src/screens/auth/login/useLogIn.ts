import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { dismissKeyboard } from '../../../platform/keyboard';
import { PopupModal } from '../../../shared/overlays';
import type { AppDispatch } from '../../../state/thunk';
import { type Attempt, attemptLogin } from './attemptLogin';
import { authenticateWithBiometrics } from './authenticateWithBiometrics';
import { loginPermissions } from './loginPermissions';

/** The ways to log in. Whatever is started while another one runs is left out. */
export function useLogIn() {
  const dispatch = useDispatch<AppDispatch>();
  const isBusy = useRef(false);

  async function once(run: () => Promise<void>) {
    if (isBusy.current) return;
    isBusy.current = true;
    await run().finally(() => {
      isBusy.current = false;
    });
  }

  async function start(attempt: Attempt) {
    dismissKeyboard();
    if (!(await loginPermissions.areDenied())) return dispatch(attemptLogin(attempt));

    PopupModal.show('Rational', {
      onDismiss: () =>
        once(async () => {
          await loginPermissions.request();
          await dispatch(attemptLogin(attempt));
        }),
    });
  }

  return {
    withPassword: () => once(() => start({ biometric: false })),
    withSensor: () =>
      once(async () => {
        if (await dispatch(authenticateWithBiometrics())) await start({ biometric: true });
      }),
  };
}

export type LogIn = ReturnType<typeof useLogIn>;
