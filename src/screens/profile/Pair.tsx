/*
 * Lays out two nodes as equal columns or, for large text, one below the other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';

type Props = { readonly first: ReactNode; readonly second: ReactNode };

/** Side by side, until large letters need the whole width. */
export function Pair({ first, second }: Props) {
  // At full width each child fills a line, so flexWrap moves the second below the first; without
  // the wrap they would stay in one row.
  const half = useIsTextLarge() ? styles.whole : styles.half;
  return (
    <View style={styles.pair}>
      <View style={half}>{first}</View>
      <View style={half}>{second}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  half: { flex: 1 },
  whole: { width: '100%' },
});
