import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { ACTIVE_OPACITY, card, HITSLOP } from '../../shared/theme';
import { getSecondRow } from '../getSecondRow';

/** Each slot takes a text or a ready element. */
export type PrimaryCardDetailsProps = {
  readonly topLeft?: ReactNode;
  readonly topLeftStyle?: StyleProp<TextStyle>;
  readonly topRight?: ReactNode;
  readonly topCenter?: ReactNode;
  readonly bottomLeft?: ReactNode;
  readonly bottomRight?: ReactNode;
  readonly bottomCenter?: ReactNode;
  readonly onPress?: (() => void) | undefined;
  /** Dims while it is pressed. */
  readonly touchable?: boolean;
  /** Given, the card is one of several to choose from. */
  readonly isSelected?: boolean;
};

/** The upper part of a card: what it stands for. */
export function PrimaryCardDetails({
  onPress,
  touchable = false,
  isSelected,
  ...slots
}: PrimaryCardDetailsProps) {
  const content = (
    <>
      <View style={styles.row}>
        {inStyle(slots.topLeft, [card.text.primary, styles.shrinking, slots.topLeftStyle])}
        {inStyle(slots.topRight, [card.text.tertiary, styles.topRight])}
        {inStyle(slots.topCenter, [card.text.primary, styles.centred])}
      </View>
      {getSecondRow(slots.bottomCenter, slots.bottomLeft, slots.bottomRight)}
    </>
  );
  if (!onPress) return <View>{content}</View>;
  return (
    <Pressable
      role={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      hitSlop={HITSLOP}
      onPress={onPress}
      style={({ pressed }) => pressed && touchable && styles.pressed}
    >
      {content}
    </Pressable>
  );
}

const inStyle = (content: ReactNode, style: StyleProp<TextStyle>) =>
  typeof content === 'string' && content ? (
    <Text selectable style={style}>
      {content}
    </Text>
  ) : (
    content
  );

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginBottom: 10,
  },
  shrinking: { flexShrink: 1 },
  topRight: { flexShrink: 1, textAlign: 'right' },
  centred: { flex: 1, textAlign: 'center' },
  pressed: { opacity: ACTIVE_OPACITY },
});
