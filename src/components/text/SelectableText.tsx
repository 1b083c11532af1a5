import { createContext, use } from 'react';
import { Text, type TextProps } from 'react-native';
import { platformOS } from '@/platform/platformOS';

export const IsInControl = createContext(false);

/**
 * Words that can be copied, except within a control on Android: its screen reader takes them for a
 * control of their own, and leaves them out of the name of the one around them.
 */
export function SelectableText(props: TextProps) {
  const isInControl = use(IsInControl);
  return <Text selectable={!(isInControl && platformOS === 'android')} {...props} />;
}
