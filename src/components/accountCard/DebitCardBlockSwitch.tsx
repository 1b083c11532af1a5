import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { getCardDetails } from '@/shared/products/cards';
import { truncateString } from '@/shared/texts/masks';
import { text } from '@/shared/theme/theme';
import { Pressable } from '../buttons/Pressable';
import { BlockSwitch } from './BlockSwitch';

export type DebitCardBlockSwitchProps = {
  readonly isBlocked: boolean;
  /** Restricted: only the bank can lift the block. */
  readonly isDisabled: boolean;
  readonly cardType?: string;
  readonly cardNumber?: string;
  readonly onPress: () => void;
  readonly disabledOnPress?: () => void;
};

/** The debit card of an account, and its switch. */
export function DebitCardBlockSwitch(props: DebitCardBlockSwitchProps) {
  const { isBlocked, isDisabled, cardType, cardNumber, onPress, disabledOnPress } = props;
  const { logo } = getCardDetails(cardType ?? '', '');
  const Logo = logo && images[logo];

  return (
    <View style={styles.row}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        once
        onPress={isDisabled ? disabledOnPress : onPress}
        style={styles.switch}
      >
        <BlockSwitch
          isBlocked={isBlocked}
          isDisabled={isDisabled}
          onPress={onPress}
          disabledOnPress={disabledOnPress}
        />
        <Text style={styles.instruction}>{instruction(props)}</Text>
      </Pressable>
      <View style={styles.card}>
        {Logo && <Logo width={55} height={16} accessibilityLabel={cardType} />}
        {cardNumber && (
          <Text selectable style={text.body.secondary.dark}>
            {truncateString(cardNumber)}
          </Text>
        )}
      </View>
    </View>
  );
}

function instruction({ isBlocked, isDisabled }: DebitCardBlockSwitchProps): string {
  if (isDisabled) return 'CARD RESTRICTED';
  return isBlocked ? 'TAP TO UNBLOCK CARD' : 'TAP TO BLOCK CARD';
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
  },
  switch: { minWidth: 142, flexShrink: 1 },
  instruction: { ...text.body.tertiary.grey, marginTop: 3 },
  card: { alignItems: 'flex-end', gap: 2, marginLeft: 'auto' },
});
