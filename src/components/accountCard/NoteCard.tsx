import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { card } from '@/shared/theme/theme';
import { Card } from './Card';

type Props = {
  readonly text: string;
  readonly onPress?: (() => void) | undefined;
  /** Stands at the end of the text. */
  readonly children?: ReactNode;
};

/** Stands in a list where entries would be, and says why there are none. */
export function NoteCard({ text, onPress, children }: Props) {
  return (
    <Card
      topLeft={
        <View style={styles.note}>
          <Text style={styles.text}>{text}</Text>
          {children}
        </View>
      }
      onPress={onPress}
      touchable
      fullPress={onPress !== undefined}
    />
  );
}

const styles = StyleSheet.create({
  note: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { ...card.text.tertiary, flex: 1 },
});
