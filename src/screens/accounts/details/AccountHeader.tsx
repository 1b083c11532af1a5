import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { CardHeader } from '@/components/accountCard/CardHeader';
import { PrimaryCardDetails } from '@/components/accountCard/PrimaryCardDetails';
import { formatKnownMoney } from '@/shared/money/money';
import { getBalance, getBalanceTitle, numberOf } from '@/shared/products/accounts';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, card, PAGE_MARGIN, splitRow } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import { AccountName } from './AccountName';

type Props = {
  readonly account: Account;
  /** How far the list below has been scrolled. */
  readonly scroll: Animated.Value;
  /** Else it scrolls away with the rest, and is never lifted off it. */
  readonly isSticky: boolean;
};

/** Stays at the head of the screen while the rest of the account's card scrolls away under it. */
export function AccountHeader({ account, scroll, isSticky }: Props) {
  const money = formatKnownMoney(getBalance(account), true);
  const liftedOpacity = scroll.interpolate({
    inputRange: [0, 20],
    outputRange: [0, isSticky ? 1 : 0],
    extrapolate: 'clamp',
  });

  return (
    <CardHeader>
      <View>
        <Animated.View style={[styles.cover, { opacity: liftedOpacity }]}>
          <LinearGradient colors={[ground, ground, `${ground}00`]} style={styles.fading} />
        </Animated.View>
        <View style={styles.shadow} />
        <Animated.View style={[styles.shadow, styles.lifted, { opacity: liftedOpacity }]} />
        <View
          role="group"
          aria-label="Card showing general account information"
          style={styles.card}
        >
          <PrimaryCardDetails
            topLeft={<AccountName account={account} />}
            topRight={getBalanceTitle(account)}
            topRightYields
            bottomLeft={numberOf(account)}
            bottomRight={
              <Text
                selectable
                aria-label={`${money} ${[...account.currency].join('-')}`}
                style={styles.balance}
              >
                {`${account.currency} ${money}`}
              </Text>
            }
          />
        </View>
      </View>
    </CardHeader>
  );
}

const ground = palette.white.eef2f4;

const styles = StyleSheet.create({
  // What scrolls away fades under the card, instead of showing beside its corners.
  cover: {
    position: 'absolute',
    bottom: -2 * CARD_BORDER_RADIUS,
    left: 0,
    right: 0,
    height: 3 * CARD_BORDER_RADIUS,
    pointerEvents: 'none',
  },
  fading: { flex: 1 },
  balance: { ...card.text.secondary, ...splitRow.value },
  // Ends above the card's foot, which must not throw a shadow on its own rows.
  shadow: {
    ...card.shadow,
    position: 'absolute',
    top: 0,
    bottom: CARD_BORDER_RADIUS,
    left: PAGE_MARGIN,
    right: PAGE_MARGIN,
    borderTopLeftRadius: CARD_BORDER_RADIUS,
    borderTopRightRadius: CARD_BORDER_RADIUS,
  },
  lifted: { bottom: 0, borderRadius: CARD_BORDER_RADIUS },
  card: {
    ...card.flat,
    paddingBottom: 5,
    marginHorizontal: PAGE_MARGIN,
  },
});
