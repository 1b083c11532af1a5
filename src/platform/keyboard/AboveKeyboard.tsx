import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native';
import { platformOS } from '../platformOS';
import { useKeyboardMode } from './keyboardMode';

export interface AboveKeyboardProps {
  children: ReactNode;
  style: StyleProp<ViewStyle>;
}

/** Ends where the keyboard begins, unless the whole app does so already. */
export function AboveKeyboard(props: AboveKeyboardProps) {
  const isAppResized = useKeyboardMode() === 'resize' && platformOS === 'android';
  return <KeyboardAvoidingView behavior="padding" enabled={!isAppResized} {...props} />;
}
