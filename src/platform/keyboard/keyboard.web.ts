import { Keyboard, type View } from 'react-native';

// A browser makes room for its keyboard by itself and doesn't say when.
export function onKeyboardShown(_listener: (height: number) => void): () => void {
  return () => {};
}

export function onKeyboardHidden(_listener: () => void): () => void {
  return () => {};
}

export const isKeyboardWanted = (): boolean => false;

export function locateFocusedField(_view: View, _tell: (top: number) => void): void {}

export function dismissKeyboard(): void {
  Keyboard.dismiss();
}
