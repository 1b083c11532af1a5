/*
 * Draws a row of dots, one for each page, with the current one full and the others small and
 * faint. It keeps no state: a press reports the page through `onChoose`, and the dots change once
 * a new `index` comes in. Without `onChoose` the row is hidden from screen readers and its dots
 * are disabled.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '@/shared/theme/theme';
import { Pressable } from '../buttons/Pressable';

export type DotsLook = {
  readonly dotColor?: string;
  /** Of their row, to lay it over the pages or away from them. */
  readonly dotsStyle?: StyleProp<ViewStyle>;
};

type Props = DotsLook & {
  readonly count: number;
  readonly index: number;
  readonly pageName: string;
  /** Without it the dots only show the place. */
  readonly onChoose: ((index: number) => void) | undefined;
};

export function PagerDots({
  count,
  index,
  pageName,
  onChoose,
  dotColor = color.dark,
  dotsStyle,
}: Props) {
  // Pages count from 0 but are called from 1: page 1 of 3 is read as "2 of 3".
  const pages = Array.from({ length: count }, (_, page) => page);
  return (
    <View aria-hidden={!onChoose} role="tablist" style={[styles.row, dotsStyle]}>
      {pages.map(page => (
        <Pressable
          key={page}
          role="tab"
          aria-label={`${pageName} ${page + 1} of ${count}`}
          aria-selected={page === index}
          disabled={!onChoose}
          onPress={() => onChoose?.(page)}
          style={styles.target}
        >
          <View
            style={[styles.dot, { backgroundColor: dotColor }, page !== index && styles.other]}
          />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Scaled by 0.6, a dot of 10 shows as 6, while its target keeps its size and place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  // The least that a control may measure.
  target: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
  other: { opacity: 0.4, transform: [{ scale: 0.6 }] },
});
