import { type ReactNode, useSyncExternalStore } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import {
  AndroidSoftInputModes,
  KeyboardAvoidingView,
  KeyboardController,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
import { platformOS } from '../platformOS';

/** On Android, 'resize' ends the app above the keyboard and 'pan' slides it up to the focused field. */
export type KeyboardMode = 'resize' | 'pan';

export type KeyboardRootProps = { children: ReactNode };

const inputModes: Record<KeyboardMode, AndroidSoftInputModes> = {
  resize: AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE,
  pan: AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN,
};

// iOS tells it before the keyboard moves, Android only after.
const moment = platformOS === 'ios' ? 'Will' : 'Did';

let keyboardMode: KeyboardMode = 'resize';
let modeChanged = () => {};

export function onKeyboardShown(listener: (height: number) => void): () => void {
  const subscription = Keyboard.addListener(`keyboard${moment}Show`, event =>
    listener(event.endCoordinates.height),
  );
  return () => subscription.remove();
}

export function onKeyboardHidden(listener: () => void): () => void {
  const subscription = Keyboard.addListener(`keyboard${moment}Hide`, () => listener());
  return () => subscription.remove();
}

export function dismissKeyboard(): void {
  Keyboard.dismiss();
}

/** Does nothing on iOS, where each screen makes room for the keyboard itself. */
export function setKeyboardMode(mode: KeyboardMode): void {
  if (platformOS !== 'android') return;
  keyboardMode = mode;
  KeyboardController.setInputMode(inputModes[mode]);
  modeChanged();
}

/** Stands around the whole app. */
export function KeyboardRoot({ children }: KeyboardRootProps) {
  return platformOS === 'android' ? <AndroidRoot>{children}</AndroidRoot> : children;
}

// Android no longer shortens a window that reaches behind its system bars, so the app does it.
function AndroidRoot({ children }: KeyboardRootProps) {
  const mode = useSyncExternalStore(onModeChanged, () => keyboardMode);
  return (
    <KeyboardProvider>
      <KeyboardAvoidingView behavior="padding" enabled={mode === 'resize'} style={styles.root}>
        {children}
      </KeyboardAvoidingView>
    </KeyboardProvider>
  );
}

function onModeChanged(listener: () => void) {
  modeChanged = listener;
  return () => {
    modeChanged = () => {};
  };
}

const styles = StyleSheet.create({ root: { flex: 1 } });
