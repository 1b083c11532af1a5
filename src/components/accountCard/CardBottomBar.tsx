import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { useTextScale } from '@/platform/display/useTextScale';
import { LARGE_TEXT_SCALE, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { TurningArrow } from '../motion/TurningArrow';
import { CardSeparator } from './CardSeparator';
import { CreditCardBlockSwitch, type CreditCardBlockSwitchProps } from './CreditCardBlockSwitch';
import { DebitCardBlockSwitch, type DebitCardBlockSwitchProps } from './DebitCardBlockSwitch';

export type CardBottomBarProps = {
  /** A switch may come later, and must move nothing. */
  readonly keepsRoomForSwitch?: boolean;
  readonly secondaryCardBottomLeft?: ReactNode;
  readonly creditCardBlockSwitch?: CreditCardBlockSwitchProps | undefined;
  readonly debitCardBlockSwitch?: DebitCardBlockSwitchProps | undefined;
};

type Props = CardBottomBarProps & {
  readonly isExpanded?: boolean;
  /** Given where there are more rows. */
  readonly onToggleExpand?: () => void;
};

/** The foot of a card with rows: what can be switched, and the way to the other rows. */
export function CardBottomBar({
  keepsRoomForSwitch = false,
  secondaryCardBottomLeft,
  creditCardBlockSwitch,
  debitCardBlockSwitch,
  isExpanded = false,
  onToggleExpand,
}: Props) {
  const scale = useTextScale();
  // In large text a switch has its card's number below it.
  const minHeight =
    keepsRoomForSwitch && scale > LARGE_TEXT_SCALE ? 65 + 38 * scale : 33 + 17 * scale;

  return (
    <>
      <CardSeparator />
      <View style={[styles.room, { minHeight }]}>
        <View style={styles.bar}>
          {secondaryCardBottomLeft}
          {creditCardBlockSwitch && <CreditCardBlockSwitch {...creditCardBlockSwitch} />}
          {debitCardBlockSwitch && <DebitCardBlockSwitch {...debitCardBlockSwitch} />}
          {onToggleExpand && <ExpandButton isExpanded={isExpanded} onPress={onToggleExpand} />}
        </View>
      </View>
    </>
  );
}

type ExpandButtonProps = { readonly isExpanded: boolean; readonly onPress: () => void };

const ExpandButton = ({ isExpanded, onPress }: ExpandButtonProps) => (
  <Touchable role="button" aria-expanded={isExpanded} once onPress={onPress} style={styles.expand}>
    <Text style={text.body.tertiary.special.blue}>
      {isExpanded ? 'LESS DETAILS' : 'MORE DETAILS'}
    </Text>
    <TurningArrow icon={images.downArrowBlue} isTurned={isExpanded} />
  </Touchable>
);

const styles = StyleSheet.create({
  // With the least height on the wrapping bar itself, a phone leaves its line at the top.
  room: { justifyContent: 'center', marginBottom: 5 },
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  // Takes the free width, so that a press anywhere beside the switches counts.
  expand: {
    flexGrow: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
});
