/*
 * Plays the on-screen keyboard by emitting its events, then reads from the drawn styles whether
 * the app and its snack bar made room. Both phones take the same walk, and the system decides
 * which result is expected.
 */
import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SnackbarBar } from '@/components/snackbars/SnackbarBar';
import { platformOS } from '@/platform/platformOS';
import { walk } from './walk';

const moveKeyboard = (move: 'Show' | 'Hide') =>
  act(async () => {
    // Over the lower half of every view, as each is told the same place.
    const endCoordinates = { screenX: 0, screenY: 30, width: 390, height: 344 };
    // The Will and the Did event are both sent, so code that waits for either one reacts.
    for (const moment of ['Will', 'Did']) {
      DeviceEventEmitter.emit(`keyboard${moment}${move}`, { endCoordinates });
    }
  });

/**
 * Views are told y 0 and height 60, so a keyboard whose top is at 30 covers 60 - 30 = 30, which
 * comes back as bottom padding.
 */
const isAppAboveKeyboard = () =>
  screen
    .UNSAFE_queryAllByType(KeyboardAvoidingView)
    .some(view => StyleSheet.flatten(view.children[0].props.style).paddingBottom === 30);

function isBarAtTop() {
  const { style } = screen.UNSAFE_getByType(SnackbarBar).children[0].props;
  return 'top' in StyleSheet.flatten(style);
}

walk('a message that comes while typing is not left under the keyboard', async ({ app }) => {
  await app.logIn();
  await app.press('Transfer', 'CHEQUING', 'Next', 'OTHER ZAV', 'Sherene', 'Next');
  await moveKeyboard('Show');
  await app.type(/^Send, /, '90,000.00');
  await app.sees('Amount exceeds available balance.');
  // Android ends the whole app above its keyboard.
  expect(isAppAboveKeyboard()).toBe(platformOS === 'android');
  expect(isBarAtTop()).toBe(platformOS === 'ios');
  await moveKeyboard('Hide');
  expect(isBarAtTop()).toBe(false);
});
