import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Card } from '@/components/accountCard/Card';
import { Gradient } from '@/components/Gradient';
import type { CapitalMarketAccount, InvestmentDetails } from '@/shared/types/investments';

type Props = {
  readonly account: CapitalMarketAccount;
  /** Null until it has been loaded. */
  readonly portfolio: InvestmentDetails | null;
};

export function PortfolioHeader({ account, portfolio }: Props) {
  const { top } = useSafeAreaInsets();
  const currency = portfolio?.valuationCurrency || account.currency;

  return (
    <View style={[styles.header, { paddingTop: top + 65 }]}>
      <View style={styles.ground}>
        <Gradient height={top + 145} />
      </View>
      <Card
        accessibilityLabel="Asset Summary Card"
        topLeft="INVESTMENTS"
        topRight={portfolio?.accountNumber || account.accountNumber}
        listData={[
          portfolio?.availableCash
            ? { label: 'Available Cash Balance', value: portfolio.availableCash, currency }
            : { label: 'Available Cash Balance', value: '–' },
          { label: 'Total Portfolio Balance', value: account.portfolioAmount, currency },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 15 },
  ground: { position: 'absolute', top: 0, left: 0, right: 0 },
});
