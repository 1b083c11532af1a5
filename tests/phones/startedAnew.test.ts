/*
 * Takes the app down and draws it again within one process, at awkward moments: during setup, at
 * the token code, after a payment without an answer and while the sensor waits. Modules keep their
 * state between drawings, so whatever the app fails to reset would show up here.
 */
import { renderAsync, screen } from '@testing-library/react-native';
import { authenticateAsync, hasHardwareAsync } from 'expo-local-authentication';
import JailMonkey from 'jail-monkey';
import { createElement } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { sensor } from './sensor';
import { walk } from './walk';

/**
 * As Android does when the text size or the language changes, and on some phones when they are unfolded:
 * the old drawing is taken down only once the new one stands.
 */
async function drawAnew() {
  // Taken before drawing, because screen then points to the new drawing and its unmount would take
  // down the wrong one.
  const { unmountAsync } = screen;
  await draw();
  await unmountAsync();
}

/** As Android does when it has closed the app without ending its process. */
async function closeAndOpen() {
  // Here the old drawing goes first and a minute passes with nothing on screen, the reverse of
  // drawAnew.
  await screen.unmountAsync();
  await jest.advanceTimersByTimeAsync(60_000);
  await draw();
}

/**
 * The import yields the same module each time, with its state, as in a process that was not ended.
 */
async function draw() {
  const { ZAVMobileApp } = await import('@/app/ZAVMobileApp');
  await renderAsync(createElement(ZAVMobileApp));
}

walk(
  'drawn anew in the same process, the app goes on with no login and knows nothing of the last customer',
  async ({ app }) => {
    await app.press('Quick Send', 'Setup Quick Send');
    await app.sees('Please setup biometric access');
    await drawAnew();
    await app.leaveAndComeBack();
    await app.pressLogin({ username: 'initChal' });
    await app.sees('Please Enter Your Token Code');
    await drawAnew();
    await app.logIn();
    await app.press('Bill Pay', 'Payee of bill 1');
    expect(screen.getByText('Landline')).toBeVisible();
    await app.press('Landline', 'Source of bill 1', 'CHEQUING');
    await app.type('Bill 1, THE CURRENT PAYMENT AMOUNT IS $0.00 JMD', '5.00');
    await app.press('Make Payment', 'Submit');
    await app.sees('before reattempting');
    // The warning about the unanswered payment must return after both kinds of restart, as nobody
    // has pressed Okay yet.
    for (const beginAgain of [drawAnew, closeAndOpen]) {
      await beginAgain();
      await app.sees('Forgot Password?', "before you saw the bank's answer");
    }

    const { store } = screen.UNSAFE_getByType(Provider).props;
    // Looks through the whole state for the last customer's name, in upper or lower case, or
    // number.
    expect(JSON.stringify(store.getState())).not.toMatch(/Marlon|404118265/i);

    jest.mocked(hasHardwareAsync).mockResolvedValue(true);
    await app.press('Okay');
    await app.pressLogin();
    await app.press('Enable');
    sensor.isFingerAway = true;
    await drawAnew();
    await app.wait(1000);
    // Counts from the start of the walk: Enable, the new drawing and the second after it make one
    // question between them.
    expect(authenticateAsync).toHaveBeenCalledTimes(1);
    sensor.isFingerAway = false;
    await drawAnew();
    await app.press('Disable', 'Log Out', 'Yes');
    await app.sees('You have been logged out.');

    sensor.isFingerAway = true;
    await app.press(Platform.OS === 'ios' ? 'Touch ID Login' : 'Fingerprint Login');
    await drawAnew();
    // Answers a question still open after the app was drawn anew. That late success must not log
    // anyone in, so the login screen is still there five seconds later.
    sensor.answer?.({ success: true });
    await app.wait(5000);
    await app.sees('Forgot Password?');

    jest.mocked(JailMonkey.isJailBroken).mockReturnValue(true);
    await drawAnew();
    await app.sees('Device Not Secure');
  },
);
