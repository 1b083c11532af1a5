/*
 * Checks that WindowMode sets the window's mode after the keyboard view, both on mounting and on
 * unmounting. The mocked view writes to the same mockWindowMode as the controller, so the last
 * writer shows.
 */
import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { setKeyboardMode } from './keyboardMode';

const { KeyboardRoot } =
  jest.requireActual<typeof import('./KeyboardRoot')>('./KeyboardRoot?phone');

/**
 * Jest lifts the mock above this line and lets its factory use outer variables whose names begin
 * with "mock".
 */
let mockWindowMode = 'first';

// The library's view changes the window too, and gives it back its first mode as it goes.
jest.mock('react-native-keyboard-controller', () => {
  const { useEffect } = jest.requireActual('react');
  const setInputMode = (mode: string) => {
    mockWindowMode = mode;
  };
  const KeyboardAvoidingView = ({ children }: { children: ReactNode }) => {
    useEffect(() => {
      setInputMode('resize');
      return () => setInputMode('first');
    }, []);
    return children;
  };
  return {
    AndroidSoftInputModes: { SOFT_INPUT_ADJUST_RESIZE: 'resize', SOFT_INPUT_ADJUST_PAN: 'pan' },
    KeyboardController: { setInputMode },
    KeyboardProvider: 'KeyboardProvider',
    KeyboardAvoidingView,
  };
});

test('the window slides up to the fields of the login, also after the app was drawn anew', () => {
  setKeyboardMode('pan');
  const { unmount } = render(<KeyboardRoot>{null}</KeyboardRoot>);
  expect(mockWindowMode).toBe('pan');
  // The second root mounts before the first goes. The first one's cleanup then writes 'first', and
  // WindowMode's, running after it, writes 'pan' again.
  render(<KeyboardRoot>{null}</KeyboardRoot>);
  unmount();
  expect(mockWindowMode).toBe('pan');
});
