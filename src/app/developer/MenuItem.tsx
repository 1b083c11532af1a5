/*
 * Draws a header that folds its children open and shut, and can serve as a section, a row inside
 * one or a plain button. Without onPress, a press flips the item's own open state; with it, the
 * handler runs instead and that state stays as it began. Children are mounted only while the item
 * is open, so nested items forget their own folding when an outer one closes.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { palette } from '@/shared/theme/palette';
import { color, text } from '@/shared/theme/theme';
import type { RequestState } from './requestLog';

type Props = {
  readonly header: string;
  /** A text always shows, anything else while the section is open. */
  readonly rightHeader?: ReactNode;
  /**
   * Gives the section rounded corners, a gap below and a darkened body; nested items are drawn
   * flat.
   */
  readonly isRoot?: boolean;
  readonly openByDefault?: boolean;
  /**
   * Blocks the press, hides the children and greys the header, which wins over the colour of a
   * state because its style comes later.
   */
  readonly isDisabled?: boolean;
  /** Makes it a button, which opens nothing. */
  readonly onPress?: () => void;
  /** Colours the header. */
  readonly state?: RequestState;
  /**
   * Caps the open body at a height of 200, beyond which it scrolls by itself.
   */
  readonly limitedHeight?: boolean;
  readonly children?: ReactNode;
};

/** A section of the panel that folds open. */
export function MenuItem({
  header,
  rightHeader,
  isRoot = false,
  openByDefault = false,
  isDisabled = false,
  onPress,
  state,
  limitedHeight = false,
  children,
}: Props) {
  // openByDefault counts on the first render alone. An item that starts out disabled starts
  // closed, and stays closed if it is enabled later.
  const [isOpen, setIsOpen] = useState(openByDefault && !isDisabled);
  // Derived on each render, so an item that is disabled while open hides its children at once, and
  // shows them again when it is enabled.
  const isShown = isOpen && !isDisabled;

  // A right header that is a text lies inside the touchable and folds the section with it. Any
  // other node is placed beside the touchable, so a button there gets its own presses without
  // folding anything.
  return (
    <View style={isRoot && styles.root}>
      <View
        style={[
          styles.header,
          state && { backgroundColor: stateColors[state] },
          isDisabled && styles.disabled,
          isRoot && (isShown ? styles.curvedTop : styles.curved),
        ]}
      >
        <Touchable
          role="button"
          aria-expanded={onPress ? undefined : isShown}
          disabled={isDisabled}
          onPress={onPress ?? (() => setIsOpen(!isOpen))}
          style={styles.toggle}
        >
          <View style={isShown ? styles.pointsDown : styles.pointsRight} />
          <Text style={styles.title}>{header}</Text>
          {typeof rightHeader === 'string' && <Text style={styles.note}>{rightHeader}</Text>}
        </Touchable>
        {typeof rightHeader !== 'string' && isShown && rightHeader}
      </View>
      {isShown && (
        <ScrollView
          nestedScrollEnabled
          style={[isRoot && styles.body, limitedHeight && styles.limited]}
        >
          {children}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * A Record over RequestState, so a new state without a colour does not compile.
 */
const stateColors: Readonly<Record<RequestState, string>> = {
  success: color.special.darkGreen,
  error: color.special.red,
  loading: color.special.orange,
  timeout: 'purple',
};

/**
 * A box without a size, whose borders are transparent but for one: where they meet at a slant,
 * that one is left as a triangle. Pointing down it is 15 wide (7.5 + 7.5) and 10 high, pointing
 * right 12 wide and 14 high.
 */
const triangle = { borderColor: 'transparent', width: 0, height: 0 } as const;

const styles = StyleSheet.create({
  root: { marginBottom: 10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 10,
    opacity: 0.9,
    backgroundColor: palette.blue['00478B'],
  },
  disabled: { backgroundColor: color.special.darkGrey, opacity: 1 },
  curved: { borderRadius: 15 },
  curvedTop: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  toggle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  pointsDown: {
    ...triangle,
    borderLeftWidth: 7.5,
    borderRightWidth: 7.5,
    borderTopWidth: 10,
    borderTopColor: color.light,
  },
  pointsRight: {
    ...triangle,
    borderTopWidth: 7,
    borderBottomWidth: 7,
    borderLeftWidth: 12,
    borderLeftColor: color.light,
  },
  title: { ...text.body.secondary.light, ...text.decoration.bold, flex: 1 },
  note: { ...text.body.tertiary.light, flexShrink: 1, textAlign: 'right' },
  body: {
    paddingHorizontal: 5,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  limited: { maxHeight: 200 },
});
