import { useRef, useState } from 'react';
import { Animated, Pressable, type ScrollView, StyleSheet, View } from 'react-native';
import { dimensions } from '@/platform/display/dimensions';
import { hasNativeDriver } from '@/platform/display/nativeDriver';
import { color, spacing } from '@/shared/theme/theme';
import { AdCard, adHeight } from './AdCard';
import type { Ad } from './ads';

type Props = {
  readonly items: readonly Ad[];
  /** How often its category was opened: each time after the first it goes on to the next ad. */
  readonly openings?: number;
};

/** As wide as the other cards of a category's body. */
const slideWidth = dimensions.width - 2 * (15 + spacing.large);

/** Ads side by side, one in view. */
export function AccountCategoryAdCarousel({ items, openings }: Props) {
  const [scrollX] = useState(() => new Animated.Value(0));
  const scroller = useRef<ScrollView>(null);
  const [activeSlideIndex, setActiveSlideIndex] = useState(0);
  const [knownOpenings, setKnownOpenings] = useState(openings);

  if (openings !== knownOpenings) {
    setKnownOpenings(openings);
    setActiveSlideIndex((activeSlideIndex + 1) % items.length);
  }

  const show = (index: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: index * slideWidth, animated });

  return (
    <View>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        alwaysBounceHorizontal={items.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver: hasNativeDriver,
          listener: ({ nativeEvent }: ScrollEvent) =>
            setActiveSlideIndex(Math.round(nativeEvent.contentOffset.x / slideWidth)),
        })}
        // Laid out anew each time its category opens, the list stands at its beginning.
        onLayout={() => show(activeSlideIndex, false)}
        style={styles.slider}
      >
        {items.map((ad, index) => (
          <Animated.View key={ad.label} style={[styles.slide, receding(scrollX, index)]}>
            <AdCard ad={ad} />
          </Animated.View>
        ))}
      </Animated.ScrollView>
      {items.length > 1 && (
        <Dots items={items} activeIndex={activeSlideIndex} onPress={index => show(index, true)} />
      )}
    </View>
  );
}

type ScrollEvent = { readonly nativeEvent: { readonly contentOffset: { readonly x: number } } };

function receding(scrollX: Animated.Value, index: number) {
  const inputRange = [index - 1, index, index + 1].map(place => place * slideWidth);
  const between = (side: number) =>
    scrollX.interpolate({ inputRange, outputRange: [side, 1, side], extrapolate: 'clamp' });
  return { opacity: between(0.6), transform: [{ scale: between(0.9) }] };
}

type DotsProps = {
  readonly items: readonly Ad[];
  readonly activeIndex: number;
  readonly onPress: (index: number) => void;
};

function Dots({ items, activeIndex, onPress }: DotsProps) {
  const backgroundColor = items[activeIndex]?.theme === 'light' ? color.light : color.dark;
  return (
    <View style={styles.dots}>
      {items.map((ad, index) => (
        <Pressable
          key={ad.label}
          role="button"
          aria-label={`Offer ${index + 1} of ${items.length}`}
          aria-current={index === activeIndex}
          hitSlop={{ top: 15, bottom: 15, left: 4, right: 4 }}
          onPress={() => onPress(index)}
          style={[styles.dot, { backgroundColor }, index !== activeIndex && styles.inactiveDot]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { width: slideWidth, height: adHeight + 15 },
  slide: { width: slideWidth },
  dots: {
    position: 'absolute',
    right: 10,
    bottom: 25,
    flexDirection: 'row',
    gap: 6,
    paddingVertical: 5,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  inactiveDot: { opacity: 0.4, transform: [{ scale: 0.6 }] },
});
