import { StyleSheet } from 'react-native';
import { Card } from '@/components/accountCard/Card';
import { accountSlots } from '@/components/accounts/accountSlots';
import { SelectableText } from '@/components/text/SelectableText';
import { formatKnownMoney } from '@/shared/money/money';
import { isCard } from '@/shared/products/accounts';
import { truncateString } from '@/shared/texts/masks';
import { getFirstName, shrinkString, toTitleCase } from '@/shared/texts/strings';
import { portfolioBalance } from '@/shared/texts/texts';
import { card } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import type { CapitalMarketAccount } from '@/shared/types/investments';
import { openAccount } from '@/state/actions/accounts/openAccount';
import { forgetEarlierFlows } from '@/state/actions/forgetEarlierFlows';
import { useAppDispatch } from '@/state/hooks';
import type { Holding } from './accountCategories';
import { isPortfolio } from './accountCategories';
import { openPortfolio } from './openPortfolio';

type Props = {
  readonly account: Holding;
  /** Reports that the customer opens it. */
  readonly onOpen: () => void;
};

/** One account with what it is worth; it opens its details. */
export function AccountCard({ account, onOpen }: Props) {
  const dispatch = useAppDispatch();

  function open() {
    onOpen();
    dispatch(forgetEarlierFlows());
    dispatch(isPortfolio(account) ? openPortfolio(account) : openAccount(account));
  }

  return (
    <Card
      {...(isPortfolio(account) ? portfolioSlots(account) : labelledSlots(account))}
      topRightYields
      onPress={open}
      touchable
      fullPress
      cardButton={{ text: 'ACCOUNT DETAILS', onPress: open }}
    />
  );
}

const portfolioSlots = (account: CapitalMarketAccount) => ({
  accessibilityLabel: `Investment Account for ${account.accountNames[0] ?? ''}`,
  topLeft: (
    <SelectableText style={styles.names}>
      {toTitleCase(shrinkString(getFirstName(account.accountNames).join(', '), 12))}
    </SelectableText>
  ),
  topRight: portfolioBalance,
  bottomLeft: truncateString(account.accountNumber),
  bottomRight: `${account.currency} ${formatKnownMoney(account.portfolioAmount)}`,
});

const labelledSlots = (account: Account) => ({
  ...accountSlots(account),
  accessibilityLabel: isCard(account)
    ? `ACCOUNT DETAILS FOR ${account.cardType} CREDIT CARD`
    : `ACCOUNT DETAILS FOR ${account.accountType} ACCOUNT`,
});

const styles = StyleSheet.create({ names: { ...card.text.primary, flexShrink: 1 } });
