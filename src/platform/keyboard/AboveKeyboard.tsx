import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native';
import { platformOS } from '../platformOS';

export interface AboveKeyboardProps {
  children: ReactNode;
  style: StyleProp<ViewStyle>;
}

/** Ends where the keyboard begins. On Android the whole app does so already. */
export function AboveKeyboard(props: AboveKeyboardProps) {
  return <KeyboardAvoidingView behavior="padding" enabled={platformOS === 'ios'} {...props} />;
}
