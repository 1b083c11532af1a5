import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/accountCard/Card';
import { CardHeader } from '@/components/accountCard/CardHeader';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import type { CapitalMarketAccount, InvestmentDetails } from '@/shared/types/investments';

type Props = {
  readonly account: CapitalMarketAccount;
  /** Null until it has been loaded. */
  readonly portfolio: InvestmentDetails | null;
};

export function PortfolioHeader({ account, portfolio }: Props) {
  const currency = portfolio?.valuationCurrency || account.currency;

  return (
    <CardHeader>
      <View style={styles.card}>
        <Card
          accessibilityLabel="Asset Summary Card"
          topLeft="INVESTMENTS"
          topRight={portfolio?.accountNumber || account.accountNumber}
          hasLateValues
          listData={[
            { label: 'Available Cash Balance', value: portfolio?.availableCash, currency },
            { label: 'Total Portfolio Balance', value: account.portfolioAmount, currency },
          ]}
        />
      </View>
    </CardHeader>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: PAGE_MARGIN },
});
