import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '@/components/pager/Pager';
import { useDimensions } from '@/platform/display/dimensions';
import { color, PAGE_MARGIN } from '@/shared/theme/theme';
import { AdCard, widestAd } from './AdCard';
import type { Ad } from './ads';

type Props = {
  readonly items: readonly Ad[];
  /** How often its category was opened: each time after the first it goes on to the next ad. */
  readonly openings?: number;
};

const cardMargin = 15;

/** Ads side by side; the one in the middle counts. */
export function AccountCategoryAdCarousel({ items, openings }: Props) {
  const width = useDimensions().width - 2 * PAGE_MARGIN;
  const pageWidth = Math.min(width, widestAd + 2 * cardMargin);
  const [activeSlideIndex, setActiveSlideIndex] = useState(0);
  const [knownOpenings, setKnownOpenings] = useState(openings);

  if (openings !== knownOpenings) {
    setKnownOpenings(openings);
    setActiveSlideIndex((activeSlideIndex + 1) % items.length);
  }

  return (
    <View style={styles.carousel}>
      <Pager
        pageName="Offer"
        width={width}
        pageWidth={pageWidth}
        index={activeSlideIndex}
        onIndexChange={setActiveSlideIndex}
        dotColor={items[activeSlideIndex]?.theme === 'light' ? color.light : color.dark}
        dotsStyle={[styles.dots, { right: (width - pageWidth) / 2 + 25 }]}
      >
        {items.map(ad => (
          <View key={ad.label} style={styles.slide}>
            <AdCard ad={ad} />
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  // It reaches to the edges of the category's body, or it would cut off the shadows of its cards.
  carousel: { marginTop: -10, marginHorizontal: -cardMargin },
  slide: { paddingTop: 10, paddingHorizontal: cardMargin },
  dots: {
    position: 'absolute',
    bottom: 23,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
});
