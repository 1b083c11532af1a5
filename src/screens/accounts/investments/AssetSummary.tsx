import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ControlsGround, HEADER_CARD_GAP } from '@/components/accountCard/CardHeader';
import { RetryCard } from '@/components/accountCard/RetryCard';
import { Container } from '@/components/Container';
import { Spinner } from '@/components/Spinner';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { useHeaderHeight } from '@/components/useHeaderHeight';
import { usePassedProps } from '@/navigation/sceneContext';
import { sceneNames } from '@/routing/sceneNames';
import { getHeightPercentage } from '@/shared/theme/layout';
import { CARD_GAP, PAGE_MARGIN } from '@/shared/theme/theme';
import { getInvestmentDetails } from '@/state/actions/accounts/investments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AssetCategorySection } from './AssetCategorySection';
import { assetCategories } from './assetCategories';
import { PortfolioHeader } from './PortfolioHeader';

/** What an investment account is made of. */
export function AssetSummary() {
  const { account } = usePassedProps(sceneNames.ASSET_SUMMARY);
  const dispatch = useAppDispatch();
  const { isFetching, error, investmentDetails } = useAppSelector(state => state.investmentDetails);
  const [openTitle, setOpenTitle] = useState('');
  const isTextLarge = useIsTextLarge();
  const list = useRef<ScrollView>(null);
  const categoriesTop = useRef(0);
  const coveredHeight = useHeaderHeight() + HEADER_CARD_GAP + CARD_GAP;
  const reload = () => dispatch(getInvestmentDetails(account.accountNumber));

  function toggle(title: string) {
    setOpenTitle(title === openTitle ? '' : title);
    // Else the one that closes above would take it out of sight.
    if (title !== openTitle) {
      list.current?.scrollTo({ y: Math.max(0, categoriesTop.current - coveredHeight) });
    }
  }

  // In large text it would leave the list no room, and scrolls with it.
  const header = <PortfolioHeader account={account} portfolio={investmentDetails} />;

  return (
    <Container>
      {!isTextLarge && header}
      <ScrollView
        ref={list}
        refreshControl={
          <PullToRefresh refreshing={isFetching && investmentDetails !== null} onRefresh={reload} />
        }
      >
        {isTextLarge && header}
        <View
          onLayout={({ nativeEvent }) => {
            categoriesTop.current = nativeEvent.layout.y;
          }}
          style={styles.content}
        >
          {Boolean(error) && (
            <RetryCard text="Error loading your portfolio. Tap to retry." onPress={reload} />
          )}
          {investmentDetails
            ? assetCategories.map(({ title, entriesOf }) => (
                <AssetCategorySection
                  key={title}
                  title={title}
                  entries={entriesOf(investmentDetails)}
                  isOpen={title === openTitle}
                  onPress={() => toggle(title)}
                />
              ))
            : isFetching && (
                <View aria-busy style={styles.waiting}>
                  <Spinner size="large" />
                </View>
              )}
        </View>
      </ScrollView>
      {isTextLarge && <ControlsGround />}
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: PAGE_MARGIN, paddingBottom: 30 },
  waiting: { marginTop: getHeightPercentage(60) },
});
