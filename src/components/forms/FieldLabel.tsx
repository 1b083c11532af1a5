/*
 * Draws a field's label in capitals with an optional icon beside it, in a row at least one text
 * line high.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { text } from '@/shared/theme/theme';

type Props = {
  /**
   * Gets a colon unless it holds a question mark anywhere: `Amount` becomes `AMOUNT:`, `Paid?`
   * becomes `PAID?`. Without a label a single blank is drawn in its place.
   */
  readonly label: string | undefined;
  readonly icon?: ReactNode;
  readonly style?: StyleProp<TextStyle>;
  readonly accessibilityLabel?: string;
};

/** The line over a field. */
export function FieldLabel({ label, icon, style, accessibilityLabel }: Props) {
  return (
    <View style={styles.row}>
      <Text accessibilityLabel={accessibilityLabel} style={[styles.label, style]}>
        {label ? `${label.toUpperCase()}${label.includes('?') ? '' : ':'}` : ' '}
      </Text>
      <View style={styles.icon}>{icon}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: text.body.tertiary.dark.lineHeight,
    marginBottom: 5,
  },
  label: { ...text.body.tertiary.dark, flexShrink: 1 },
  // Taller than the line, which it shouldn't push apart.
  icon: { marginVertical: -5 },
});
