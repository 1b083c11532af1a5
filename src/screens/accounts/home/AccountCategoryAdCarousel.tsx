import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '@/components/pager/Pager';
import { useDimensions } from '@/platform/display/dimensions';
import { color, PAGE_MARGIN } from '@/shared/theme/theme';
import { AdCard } from './AdCard';
import type { Ad } from './ads';

type Props = {
  readonly items: readonly Ad[];
  /** How often its category was opened: each time after the first it goes on to the next ad. */
  readonly openings?: number;
};

/** Ads side by side, one in view. */
export function AccountCategoryAdCarousel({ items, openings }: Props) {
  const width = useDimensions().width - 2 * PAGE_MARGIN;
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
        index={activeSlideIndex}
        onIndexChange={setActiveSlideIndex}
        dotColor={items[activeSlideIndex]?.theme === 'light' ? color.light : color.dark}
        dotsStyle={styles.dots}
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
  carousel: { marginTop: -10, marginHorizontal: -15 },
  slide: { paddingTop: 10, paddingHorizontal: 15 },
  dots: {
    position: 'absolute',
    right: 25,
    bottom: 23,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
});
