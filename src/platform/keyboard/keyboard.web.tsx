import { Keyboard } from 'react-native';
import type { KeyboardMode, KeyboardRootProps } from './keyboard';

// A browser makes room for its keyboard by itself and doesn't say when.
export function onKeyboardShown(_listener: (height: number) => void): () => void {
  return () => {};
}

export function onKeyboardHidden(_listener: () => void): () => void {
  return () => {};
}

export function dismissKeyboard(): void {
  Keyboard.dismiss();
}

export function setKeyboardMode(_mode: KeyboardMode): void {}

export function KeyboardRoot({ children }: KeyboardRootProps) {
  return children;
}
