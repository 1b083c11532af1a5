import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import {
  AndroidSoftInputModes,
  KeyboardAvoidingView,
  KeyboardController,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { KeyboardRootProps } from './KeyboardRoot';
import { onKeyboardModeSet, readKeyboardMode, useKeyboardMode } from './keyboardMode';

/** Android no longer shortens a window that reaches behind its system bars, so the app does it. */
export function KeyboardRoot({ children }: KeyboardRootProps) {
  const isResized = useKeyboardMode() === 'resize';
  // The room that screens leave for the navigation bar goes under the keyboard, as that bar does.
  const offset = -useSafeAreaInsets().bottom;

  return (
    <KeyboardProvider>
      <KeyboardAvoidingView
        behavior="padding"
        enabled={isResized}
        keyboardVerticalOffset={offset}
        style={styles.root}
      >
        {children}
      </KeyboardAvoidingView>
      <WindowMode />
    </KeyboardProvider>
  );
}

/**
 * Has the last word on the window's mode, as it stands after the view that changes it when it comes and
 * when it goes: Android may draw the app anew before it takes the old drawing down.
 */
function WindowMode() {
  useEffect(() => {
    setWindowMode();
    const stopFollowing = onKeyboardModeSet(setWindowMode);
    return () => {
      stopFollowing();
      setWindowMode();
    };
  }, []);
  return null;
}

function setWindowMode() {
  KeyboardController.setInputMode(
    readKeyboardMode() === 'resize'
      ? AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE
      : AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN,
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
