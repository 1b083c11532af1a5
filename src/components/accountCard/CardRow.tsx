import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { splitRow } from '@/shared/theme/theme';

type Props = { readonly children: ReactNode; readonly style?: StyleProp<ViewStyle> };

/** One line of a card, its ends apart, or one below the other where they don't fit. */
export const CardRow = ({ children, style }: Props) => (
  <View style={[styles.row, style]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    ...splitRow.line,
    marginBottom: 10,
  },
});
