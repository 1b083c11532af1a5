/*
 * Shows one account as a single scrolling list. The account passed on opening is looked up again
 * in the store, its details are added, and the transactions drawn from both are filtered by the
 * chosen criterion and become rows below a first row that holds the overview. That overview hands
 * a new criterion back up, which rebuilds the rows. One animated scroll position is shared by the
 * list, which writes it, and the header, which fades its raised look in from it.
 */
import { startTransition, useEffect, useRef, useState } from 'react';
import { Animated, type FlatList, type NativeScrollEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ControlsGround } from '@/components/accountCard/CardHeader';
import { ScrollToPositionButton } from '@/components/buttons/ScrollToPositionButton';
import { Container } from '@/components/Container';
import { Spinner } from '@/components/Spinner';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { usePassedProps } from '@/navigation/sceneContext';
import { hasNativeDriver } from '@/platform/display/nativeDriver';
import { sceneNames } from '@/routing/sceneNames';
import { isCard } from '@/shared/products/accounts';
import { getHeightPercentage } from '@/shared/theme/layout';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectLatest } from '@/state/selectors/accounts';
import { AccountHeader } from './AccountHeader';
import { AccountOverview } from './AccountOverview';
import { loadBillPayees } from './actions/loadBillPayees';
import { AccountTransactionRow } from './transactions/AccountTransactionRow';
import {
  type FilterCriterion,
  listTransactions,
  type TransactionListItem,
  transactionsOf,
} from './transactions/TransactionListItem';
import { useKnownDetails } from './useKnownDetails';

/** Everything about one account, card, loan or deposit. */
export function AccountDetails() {
  const opened = usePassedProps(sceneNames.ACCOUNT_DETAILS).account;
  // Everything below works with this account and not with the one passed on opening, so a change
  // in the store reaches the header, the overview and the rows alike.
  const account = useAppSelector(state => selectLatest(state, opened));
  const details = useKnownDetails(account);
  const [criterion, setCriterion] = useState<FilterCriterion>('');
  const list = useRef<FlatList<ListItem>>(null);
  const { scroll, onScroll, isFarDown } = useScrollPosition();
  const isTextLarge = useIsTextLarge();
  const footInset = useSafeAreaInsets().bottom;
  useBillPayees();

  // Built anew on each render from the account, its details and the criterion, so no filtered copy
  // is kept in state that could fall behind the details.
  const transactions = listTransactions(
    transactionsOf(account, details),
    criterion,
    isCard(account),
  );
  // The pressed filter shows at once, a long list follows.
  const filterBy = (next: FilterCriterion) => startTransition(() => setCriterion(next));
  // The list's ref is null until it is mounted, hence the optional call. Offset 0 brings the
  // overview back directly under the header.
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });

  return (
    <Container>
      <Animated.FlatList<ListItem>
        ref={list}
        data={['overview', ...transactions]}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) =>
          item === 'overview' ? (
            <AccountOverview
              account={account}
              details={details}
              updateListFilter={filterBy}
              onListExpand={scrollToTop}
            />
          ) : (
            <AccountTransactionRow item={item} />
          )
        }
        ListHeaderComponent={
          <AccountHeader account={account} scroll={scroll} isSticky={!isTextLarge} />
        }
        ListHeaderComponentStyle={styles.header}
        // In large text the card would leave the list no room.
        stickyHeaderIndices={isTextLarge ? [] : [0]}
        ListFooterComponent={<ListEnd isFetching={details?.isFetching === true} />}
        onScroll={onScroll}
        scrollEventThrottle={16}
        initialNumToRender={6}
        windowSize={7}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
      />
      {isTextLarge && <ControlsGround />}
      {isFarDown && (
        <ScrollToPositionButton bottom footInset={footInset} scrollTo="top" onPress={scrollToTop} />
      )}
    </Container>
  );
}

/**
 * The plain string marks the first row. Being an item and not part of the list's header, the
 * overview scrolls away while the header sticks.
 */
type ListItem = 'overview' | TransactionListItem;

const farDown = 450;

/** The position as an animated number, and whether a way back to the top is of use. */
function useScrollPosition() {
  // Kept in state without a setter, so that one value lives as long as the screen. A new one on
  // each render would cut the header off from the position reached so far.
  const [scroll] = useState(() => new Animated.Value(0));
  const [isFarDown, setIsFarDown] = useState(false);
  const onScroll = Animated.event<NativeScrollEvent>(
    [{ nativeEvent: { contentOffset: { y: scroll } } }],
    {
      useNativeDriver: hasNativeDriver,
      listener({ nativeEvent }) {
        const { y } = nativeEvent.contentOffset;
        // Exactly 450 leaves the state as it was, while 449 hides the button and 451 shows it.
        // Repeating the same boolean costs no render of the list, though this runs throughout a
        // scroll.
        if (y !== farDown) setIsFarDown(y > farDown);
      },
    },
  );
  return { scroll, onScroll, isFarDown };
}

/** Paying a card's bill needs to know whether the card is a payee already. */
function useBillPayees() {
  const dispatch = useAppDispatch();
  // An effect may return only a cleanup function or nothing, so void drops what dispatch returns.
  useEffect(() => void dispatch(loadBillPayees()), [dispatch]);
}

/** Leaves room for the button that leads back to the top. */
function ListEnd({ isFetching }: { readonly isFetching: boolean }) {
  return (
    <View style={isFetching ? styles.waiting : styles.end}>
      {isFetching && <Spinner size="large" />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The rest of the card begins behind it.
  header: { zIndex: 1 },
  waiting: { height: getHeightPercentage(150), justifyContent: 'center' },
  end: { height: getHeightPercentage(88) },
});
