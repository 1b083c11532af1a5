import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ACTIVE_OPACITY, card, HITSLOP } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { IsInControl } from '../text/SelectableText';
import { useIsTextLarge } from '../text/useIsTextLarge';
import { CardRow } from './CardRow';
import { CardSlot } from './CardSlot';
import { getSecondRow } from './getSecondRow';

/** Each slot takes a text or a ready element. */
export type PrimaryCardDetailsProps = {
  readonly topLeft?: ReactNode;
  readonly topLeftStyle?: StyleProp<TextStyle>;
  readonly topRight?: ReactNode;
  /** It is a mere caption, which takes two lines to leave a long name more room. */
  readonly topRightYields?: boolean;
  readonly topCenter?: ReactNode;
  readonly bottomLeft?: ReactNode;
  readonly bottomRight?: ReactNode;
  readonly bottomCenter?: ReactNode;
  readonly onPress?: (() => void) | undefined;
  /** What a screen reader says of the press, where the slots' texts won't do. */
  readonly pressLabel?: string;
  readonly pressHint?: string;
  /** Dims while it is pressed. */
  readonly touchable?: boolean;
  /** Given, the card is one of several to choose from. */
  readonly isSelected?: boolean;
};

/** The upper part of a card: what it stands for. */
export function PrimaryCardDetails({
  onPress,
  pressLabel,
  pressHint,
  touchable = false,
  isSelected,
  ...slots
}: PrimaryCardDetailsProps) {
  const content = useIsTextLarge() ? <Stacked {...slots} /> : <SideBySide {...slots} />;
  if (!onPress) return <View>{content}</View>;
  return (
    <Touchable
      role={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      aria-label={pressLabel}
      accessibilityHint={pressHint}
      hitSlop={HITSLOP}
      onPress={onPress}
      activeOpacity={touchable ? ACTIVE_OPACITY : 1}
    >
      <IsInControl value>{content}</IsInControl>
    </Touchable>
  );
}

function SideBySide(slots: PrimaryCardDetailsProps) {
  return (
    <>
      <CardRow style={styles.topRow}>
        {slots.topLeft && (
          <View style={slots.topRightYields ? styles.sharing : styles.topLeft}>
            <CardSlot content={slots.topLeft} style={[card.text.primary, slots.topLeftStyle]} />
          </View>
        )}
        <CardSlot
          content={slots.topRight}
          style={[styles.topRight, slots.topRightYields && styles.yielding]}
        />
        <CardSlot content={slots.topCenter} style={styles.topCentre} />
      </CardRow>
      {getSecondRow(slots.bottomCenter, slots.bottomLeft, slots.bottomRight)}
    </>
  );
}

/** The left side, then the right one: a name keeps its number, and a sum its title. */
function Stacked(slots: PrimaryCardDetailsProps) {
  return (
    <View style={styles.stack}>
      <CardSlot content={slots.topLeft} style={[card.text.primary, slots.topLeftStyle]} />
      <CardSlot content={slots.topCenter} style={[card.text.primary, styles.centred]} />
      {getSecondRow(slots.bottomCenter, slots.bottomLeft, undefined)}
      <View style={styles.rightSide}>
        <CardSlot content={slots.topRight} style={card.text.tertiary} />
        <CardSlot content={slots.bottomRight} style={card.text.secondary} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  topRow: { flexWrap: 'nowrap', columnGap: 8 },
  // Takes what the right one leaves.
  topLeft: { flex: 1 },
  topRight: { ...card.text.tertiary, flexShrink: 0, maxWidth: '60%', textAlign: 'right' },
  sharing: { flexShrink: 1 },
  // Keeps only the room for its longest word.
  yielding: { flexBasis: 80, flexGrow: 1 },
  topCentre: { ...card.text.primary, flex: 1, textAlign: 'center' },
  stack: { marginBottom: 10 },
  centred: { textAlign: 'center' },
  rightSide: { alignItems: 'flex-start' },
});
