import { useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet } from 'react-native';
import { Container } from '@/components/Container';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { useScrollAlong } from '@/components/scrolling/useScrollAlong';
import { useDimensions } from '@/platform/display/dimensions';
import { hasNativeDriver } from '@/platform/display/nativeDriver';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import { getAccounts } from '@/state/actions/accounts/getAccounts';
import { serverError } from '@/state/actions/global/global';
import { useAppDispatch } from '@/state/hooks';
import { AccountCategoriesAccordion } from './AccountCategoriesAccordion';
import { HomeHeader, headerHeight, useRise } from './HomeHeader';
import { LiveChatButton } from './LiveChatButton';
import { useStartUp } from './startUp/useStartUp';

/** The accounts home: the first thing that a customer sees after logging in. */
export function AccountsListing() {
  const firstName = useStartUp();
  const dispatch = useAppDispatch();
  const rise = useRise();
  const { list, scrollY, ...scrolling } = useScrolling(rise);
  // A browser scrolls to what the Tab key has reached, and would leave it behind the header.
  const belowHeader = { scrollPaddingTop: headerHeight - rise };

  async function refresh() {
    const isLoaded = await dispatch(getAccounts());
    if (!isLoaded) dispatch(serverError());
  }

  return (
    <Container>
      <Animated.ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: hasNativeDriver,
        })}
        refreshControl={<PullToRefresh onRefresh={refresh} progressViewOffset={headerHeight} />}
        style={{ ...styles.list, ...belowHeader }}
        contentContainerStyle={styles.content}
      >
        <AccountCategoriesAccordion {...scrolling} />
      </Animated.ScrollView>
      <HomeHeader firstName={firstName} scrollY={scrollY} rise={rise} />
      <LiveChatButton />
    </Container>
  );
}

/** How far the list has moved, and the way to a category that opens. */
function useScrolling(rise: number) {
  const list = useRef<ScrollView>(null);
  const [scrollY] = useState(() => new Animated.Value(0));
  const scrolled = useRef(0);
  const scrollAlong = useScrollAlong(list, scrolled);
  const { height } = useDimensions();
  // Almost the top; on a small phone as far down as it takes to see what the category holds.
  const offsetOf = (top: number) => Math.max(rise, headerHeight + top + openInView - height);

  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => {
      scrolled.current = value;
    });
    return () => scrollY.removeListener(listener);
  }, [scrollY]);

  return {
    list,
    scrollY,
    onGrow: (top: number) => scrollAlong(offsetOf(top)),
    // Folding away many accounts above the screen would throw about what is on it.
    skipUnseen(openHeight: number, top: number) {
      const unseen = Math.min(Math.max(0, scrolled.current - offsetOf(top)), openHeight);
      scrolled.current -= unseen;
      list.current?.scrollTo({ y: scrolled.current, animated: false });
      return unseen;
    },
  };
}

const openInView = 305;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingTop: headerHeight, paddingHorizontal: PAGE_MARGIN, paddingBottom: 90 },
});
