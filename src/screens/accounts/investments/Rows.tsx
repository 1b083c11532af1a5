import { StyleSheet, Text, View } from 'react-native';
import { card, figures, text } from '@/shared/theme/theme';
import type { Row } from './assetCategories';

/** Labels at the left, figures at the right. */
export function Rows({ rows }: { readonly rows: readonly Row[] }) {
  return rows.map(([label, value]) => (
    <View key={label} style={styles.row}>
      <Text style={[card.text.tertiary, styles.label]}>{label}</Text>
      <Text selectable style={[card.text.tertiary, text.decoration.bold, styles.value]}>
        {value}
      </Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  label: { flexShrink: 1 },
  value: { ...figures, textAlign: 'right' },
});
