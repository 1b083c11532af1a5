/*
 * Lists the categories of questions as an accordion in which each body has a height worked out
 * beforehand. The categories come from the store and are requested whenever the screen mounts;
 * while there are none, a refresh button stands below, with a spinner during the fetch. The opened
 * category and the selected question are both kept here, and the question is passed down to
 * Questions with its setter. Scrolling is followed only to switch the shadow under the header.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Accordion } from '@/components/accordion/Accordion';
import { headerHeight } from '@/components/accordion/AccordionHeader';
import { logCategoryPress } from '@/components/accordion/logCategoryPress';
import { RefreshButton } from '@/components/buttons/RefreshButton';
import { Container } from '@/components/Container';
import { Spinner } from '@/components/Spinner';
import { useTextScale } from '@/platform/display/useTextScale';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import type { FaqCategory } from '@/shared/types/tools';
import { getFaq } from '@/state/actions/tools/getFaq';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Questions } from './Questions';

/** The bank's answers to frequent questions. */
export function FAQs() {
  const dispatch = useAppDispatch();
  const { categories, isFetching } = useAppSelector(state => state.faq);
  // The void keeps the result of dispatch from reaching React, which would take it for a cleanup
  // function.
  useEffect(() => void dispatch(getFaq()), [dispatch]);
  // Held at 1 or more: larger text makes the bodies taller, but smaller text doesn't shrink them.
  const textScale = Math.max(1, useTextScale());
  // No category has position -1, so all are closed at first.
  const [openedCategoryIndex, setOpenedCategoryIndex] = useState(-1);
  // A position, which stays expanded in whichever category is opened next.
  const [selectedQuestion, selectQuestion] = useState<number | null>(null);
  // True once the list has moved more than 6 points down. Pulling it beyond its top gives a
  // negative offset on iOS, which counts as not scrolled.
  const [isScrolled, setIsScrolled] = useState(false);
  // Stays 0 until the first layout. No content is lower than that, so a size change before then
  // leaves the shadow as it is.
  const [viewHeight, setViewHeight] = useState(0);

  function buildItem({ categoryTitle, faqs }: FaqCategory) {
    // The height covers header and body, which is why Questions gets it less headerHeight. At a
    // text scale of 1.2, a category of two questions gets 250 * 1.2 = 300, and one of three gets
    // 300 * 1.2 = 360.
    const height = (faqs.length < 3 ? 250 : 300) * textScale;
    const body = (
      <Questions
        faqs={faqs}
        height={height - headerHeight}
        selectedQuestion={selectedQuestion}
        selectQuestion={selectQuestion}
      />
    );
    return { title: categoryTitle, height, body };
  }

  return (
    <Container showHeaderArea showHeaderAreaShadow={isScrolled}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 6)}
        onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)}
        // A list that shrinks to less than a screen returns to its top without a scroll event.
        onContentSizeChange={(_, height) => height < viewHeight && setIsScrolled(false)}
        contentContainerStyle={styles.list}
      >
        <Accordion
          accordionItems={categories.map(buildItem)}
          openedCategoryIndex={openedCategoryIndex}
          setOpenedCategoryIndex={setOpenedCategoryIndex}
          onHeaderPress={logCategoryPress}
          noBodyPadding
          disableNestedScroll
        />
        {categories.length === 0 && (
          <>
            {isFetching && <Spinner size="large" style={styles.spinner} />}
            <RefreshButton isFetching={isFetching} onPress={() => dispatch(getFaq())} />
          </>
        )}
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 10, paddingHorizontal: PAGE_MARGIN },
  spinner: { padding: PAGE_MARGIN },
});
