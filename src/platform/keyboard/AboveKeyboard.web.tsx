import { View } from 'react-native';
import type { AboveKeyboardProps } from './AboveKeyboard';

// A browser makes room for its keyboard by itself.
export function AboveKeyboard(props: AboveKeyboardProps) {
  return <View {...props} />;
}
