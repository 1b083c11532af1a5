/*
 * Prints a value as selectable JSON, indented by four spaces, once maskSecrets has gone over it
 * wrapped under the key "data".
 */
import { StyleSheet, Text } from 'react-native';
import { maskSecrets } from '@/shared/texts/maskSecrets';
import { color } from '@/shared/theme/theme';

export function JSONViewer({ data }: { readonly data: unknown }) {
  return (
    <Text selectable style={styles.text}>
      {JSON.stringify(maskSecrets({ data }).data, null, 4)}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { marginVertical: 10, color: color.light } });
