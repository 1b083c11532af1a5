import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { formField } from '@/shared/theme/theme';

type Props = { readonly children: ReactNode; readonly style?: StyleProp<ViewStyle> };

/** The white box of a field. Its line shows that something inside has the focus. */
export function FieldFrame({ children, style }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <View
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[formField.shape.roundedSquare, style, hasFocus && formField.focused]}
    >
      {children}
    </View>
  );
}
