import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Pager } from '@/components/pager/Pager';
import { useDimensions } from '@/platform/display/dimensions';
import { color, spacing } from '@/shared/theme/theme';
import { AdCard } from './AdCard';
import type { Ad } from './ads';

type Props = {
  readonly items: readonly Ad[];
  /** How often its category was opened: each time after the first it goes on to the next ad. */
  readonly openings?: number;
};

/** Ads side by side, one in view. */
export function AccountCategoryAdCarousel({ items, openings }: Props) {
  // As wide as the other cards of a category's body.
  const width = useDimensions().width - 2 * (15 + spacing.large);
  const [activeSlideIndex, setActiveSlideIndex] = useState(0);
  const [knownOpenings, setKnownOpenings] = useState(openings);

  if (openings !== knownOpenings) {
    setKnownOpenings(openings);
    setActiveSlideIndex((activeSlideIndex + 1) % items.length);
  }

  return (
    <Pager
      pageName="Offer"
      width={width}
      index={activeSlideIndex}
      onIndexChange={setActiveSlideIndex}
      dotColor={items[activeSlideIndex]?.theme === 'light' ? color.light : color.dark}
      dotsStyle={styles.dots}
    >
      {items.map(ad => (
        <AdCard key={ad.label} ad={ad} />
      ))}
    </Pager>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    right: 10,
    bottom: 23,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
});
