import { onAppStateChange } from '@/platform/device/appState';
import { opening } from '@/platform/otherApps/opening';
import { BiometricsError, biometrics } from '@/platform/security/biometrics';
import { router } from '@/routing/router';
import { PopupSnackbar } from '@/shared/overlays';
import { setQuickSendDismissed } from '@/shared/storage/quickSendStore';
import { setBiometryType } from '@/state/actions/global/global';
import { watchSession } from '@/state/actions/watchSession';
import type { Thunk } from '@/state/thunk';
import { askToGoOnWithoutSensor } from './dialogs';

/** Settles whether Quick Send will use the phone's sensor, and answers whether the set-up goes on. */
export const checkBiometricForQuickSend =
  (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
    const sensor = await dispatch(findSensor());
    if (sensor !== 'found') void setQuickSendDismissed(false);
    if (sensor !== 'notSetUp') return true;
    const isLoggedOut = watchSession(getState);
    // A change of the text size, say, has had Android draw the app anew.
    if (!(await sendToSettings()) || isLoggedOut()) return false;

    const sensorNow = await dispatch(findSensor());
    if (sensorNow !== 'found') dispatch(setBiometryType(null));
    if (sensorNow !== 'notSetUp') return true;
    const answer = await askToGoOnWithoutSensor();
    return answer === 'no' ? dispatch(checkBiometricForQuickSend()) : answer === 'yes';
  };

const findSensor = (): Thunk<Promise<'found' | 'notSetUp' | 'unknown'>> => async dispatch => {
  try {
    dispatch(setBiometryType(await biometrics.support()));
    return 'found';
  } catch (error) {
    const code = error instanceof BiometricsError && error.code;
    return code === 'NOT_AVAILABLE' || code === 'NOT_ENROLLED' ? 'notSetUp' : 'unknown';
  }
};

let giveUp: (() => void) | undefined;

/** Ends the wait for a customer who was sent to the phone's settings; false if there was none. */
export function stopWaitingForSettings(): boolean {
  const wasWaiting = giveUp !== undefined;
  giveUp?.();
  return wasWaiting;
}

/** True once the customer comes back to the app, false if they go elsewhere in it. */
function sendToSettings(): Promise<boolean> {
  const hideMessage = PopupSnackbar.show(
    'Please setup biometric access for your device',
    PopupSnackbar.Duration.LONG,
    { text: 'Go to Settings', onPress: () => void opening.appSettings() },
  );

  return new Promise(resolve => {
    const scene = router.getCurrentRoute();
    const cleanUps = [
      hideMessage,
      onAppStateChange(state => state === 'active' && end(true)),
      router.moves.listen(() => router.getCurrentRoute() !== scene && end(false)),
    ];
    giveUp = () => end(false);

    function end(isBack: boolean) {
      for (const cleanUp of cleanUps) cleanUp();
      giveUp = undefined;
      resolve(isBack);
    }
  });
}
