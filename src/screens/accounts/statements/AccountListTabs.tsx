import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Route, TabBar, TabView } from 'react-native-tab-view';
import { Container } from '@/components/Container';
import { Gradient } from '@/components/Gradient';
import { NextPageButton } from '@/components/NextPageButton';
import { dimensions } from '@/platform/display/dimensions';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { appFeatures } from '@/shared/appFeatures';
import { tabs } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import { useAppSelector } from '@/state/hooks';
import { selectIsFeatureAvailable } from '@/state/selectors/features';
import { AccountList, type AccountListName } from './AccountList';

type AccountTab = Route & { readonly key: AccountListName };

const bankAccounts: AccountTab = { key: 'bankAccounts', title: 'BANK ACCOUNTS' };
const creditCards: AccountTab = { key: 'creditCards', title: 'CREDIT CARDS' };

/** The customer chooses the account or card whose statements to see. */
export function AccountListTabs() {
  const [account, setAccount] = useState<Account>();
  const routes = useRoutes();
  const { top } = useSafeAreaInsets();
  const [chosenIndex, setIndex] = useState(0);
  const index = Math.min(chosenIndex, routes.length - 1);

  return (
    <Container>
      <Gradient height={top + 125} style={styles.ground} />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        initialLayout={{ width: dimensions.width }}
        style={{ paddingTop: top + 60 }}
        renderScene={({ route }) => (
          // A browser's Tab key would go on into the list that is out of sight.
          <View {...{ inert: route !== routes[index] }} style={styles.list}>
            <AccountList name={route.key} chosen={account} onChoose={setAccount} />
          </View>
        )}
        commonOptions={{ label: TabLabel }}
        renderTabBar={props => (
          <TabBar {...props} style={styles.bar} indicatorStyle={tabs.indicator} />
        )}
      />
      <NextPageButton
        text="Next"
        withSeparator
        isDisabled={!account}
        onSubmit={() => account && router.push(sceneNames.STATEMENT_LIST, { account })}
      />
    </Container>
  );
}

/** Only one kind is offered while the bank has switched the other off. */
function useRoutes(): AccountTab[] {
  const hasAccounts = useAppSelector(state =>
    selectIsFeatureAvailable(state, appFeatures.viewBankAccountStatements),
  );
  const hasCards = useAppSelector(state =>
    selectIsFeatureAvailable(state, appFeatures.viewCreditCardStatements),
  );
  if (!hasCards) return [bankAccounts];
  return hasAccounts ? [bankAccounts, creditCards] : [creditCards];
}

type TabLabelProps = { readonly route: Route; readonly focused: boolean };

const TabLabel = ({ route, focused }: TabLabelProps) => (
  <Text style={focused ? tabs.selectedLabel : tabs.unselectedLabel}>{route.title}</Text>
);

const styles = StyleSheet.create({
  ground: { position: 'absolute', left: 0, right: 0 },
  list: { flex: 1 },
  bar: { backgroundColor: 'transparent', elevation: 0, shadowOpacity: 0 },
});
