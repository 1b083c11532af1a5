import { StyleSheet, View, type ViewProps } from 'react-native';
import { platformOS } from '@/platform/platformOS';
import { palette } from '@/shared/theme/palette';
import { CARD_GAP, card } from '@/shared/theme/theme';
import { Pressable } from '../buttons/Pressable';
import { PrimaryCardDetails, type PrimaryCardDetailsProps } from './PrimaryCardDetails';
import { SecondaryCardDetails, type SecondaryCardDetailsProps } from './SecondaryCardDetails';

type CardProps = PrimaryCardDetailsProps &
  SecondaryCardDetailsProps & {
    readonly accessibilityLabel?: string;
    readonly testID?: string;
    /** A press anywhere on the card counts. */
    readonly fullPress?: boolean;
    /** Told where a selected card stands, so that its screen can scroll there. */
    readonly setSelectedCardYPosition?: (y: number) => void;
    /** "dark" draws the card in `cardColor`; give its slots elements with light text. */
    readonly theme?: 'dark' | 'light';
    readonly cardColor?: string;
    /** Cuts off what stands over the card's edge. */
    readonly handleOverflow?: boolean;
  };

/** The tile on which accounts and most other list entries show. Its callers fill it. */
export function Card({
  accessibilityLabel,
  testID,
  fullPress = false,
  setSelectedCardYPosition,
  theme,
  cardColor = palette.blue['0078c2'],
  handleOverflow = false,
  ...content
}: CardProps) {
  const { isSelected, onPress } = content;
  const tile: ViewProps = {
    accessible: false,
    role: accessibilityLabel ? 'group' : undefined,
    'aria-label': accessibilityLabel,
    testID,
    onLayout({ nativeEvent }) {
      if (isSelected) setSelectedCardYPosition?.(nativeEvent.layout.y);
    },
    style: [
      styles.tile,
      isSelected && card.selected,
      theme === 'dark' && { backgroundColor: cardColor, borderWidth: 0 },
      handleOverflow && styles.clipped,
    ],
    children: (
      <>
        <PrimaryCardDetails {...content} />
        <SecondaryCardDetails {...content} />
      </>
    ),
  };
  // Its upper part is the button that keyboards and screen readers find.
  return fullPress ? <Pressable {...tile} tabIndex={-1} onPress={onPress} /> : <View {...tile} />;
}

const styles = StyleSheet.create({
  tile: {
    ...card.raised,
    borderWidth: 1,
    paddingBottom: 5,
    marginBottom: CARD_GAP,
  },
  clipped: {
    overflow: 'hidden',
    ...(platformOS === 'ios' && { borderWidth: 2, borderColor: palette.white.eef2f4 }),
  },
});
