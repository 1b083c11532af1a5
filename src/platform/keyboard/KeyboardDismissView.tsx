import { Pressable, type ViewProps } from 'react-native';
import { dismissKeyboard } from './keyboard';

/** A tap that no control inside takes hides the keyboard. */
export const KeyboardDismissView = (props: ViewProps) => (
  <Pressable accessible={false} onPress={dismissKeyboard} {...props} />
);
