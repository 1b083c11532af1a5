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
import { useKeyboardMode } from './keyboardMode';

/** Android no longer shortens a window that reaches behind its system bars, so the app does it. */
export function KeyboardRoot({ children }: KeyboardRootProps) {
  const isResized = useKeyboardMode() === 'resize';
  // The room that screens leave for the navigation bar goes under the keyboard, as that bar does.
  const offset = -useSafeAreaInsets().bottom;
  // The view below sets 'resize' as it mounts; this effect runs after that one.
  useEffect(() => {
    KeyboardController.setInputMode(
      isResized
        ? AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE
        : AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN,
    );
  }, [isResized]);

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
    </KeyboardProvider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
