import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { text } from '@/shared/theme/theme';

type Props = {
  /** The state that the piece is shown in. */
  readonly name: string;
  readonly children: ReactNode;
};

export function Sample({ name, children }: Props) {
  return (
    <View style={styles.sample}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { marginBottom: 16 },
  name: { ...text.caption.primary.grey, marginBottom: 4 },
});
