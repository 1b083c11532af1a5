import { useSyncExternalStore } from 'react';

/**
 * On Android, 'resize' ends the app above the keyboard and 'pan' slides it up to the focused field.
 * On iOS the app keeps its size, and each screen makes room for the keyboard itself.
 */
export type KeyboardMode = 'resize' | 'pan';

let keyboardMode: KeyboardMode = 'resize';
const listeners = new Set<() => void>();

export function setKeyboardMode(mode: KeyboardMode): void {
  keyboardMode = mode;
  for (const listener of listeners) listener();
}

export const readKeyboardMode = () => keyboardMode;

export function onKeyboardModeSet(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useKeyboardMode = () => useSyncExternalStore(onKeyboardModeSet, readKeyboardMode);
