import { StyleSheet, Text, View } from 'react-native';
import { SelectableText } from '@/components/text/SelectableText';
import { card, figures, splitRow, text } from '@/shared/theme/theme';
import type { Row } from './assetCategories';

/** Labels at the left, figures at the right. */
export function Rows({ rows }: { readonly rows: readonly Row[] }) {
  return rows.map(([label, value]) => (
    <View key={label} style={splitRow.line}>
      <Text style={[card.text.tertiary, splitRow.label]}>{label}</Text>
      <SelectableText style={[card.text.tertiary, text.decoration.bold, styles.value]}>
        {value}
      </SelectableText>
    </View>
  ));
}

const styles = StyleSheet.create({
  value: { ...figures, ...splitRow.value },
});
