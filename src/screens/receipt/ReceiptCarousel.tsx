import { Children, type ReactNode, useRef } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useTransition } from '@/components/useTransition';
import { dimensions } from '@/platform/display/dimensions';
import { color } from '@/shared/theme/theme';

type Props = {
  readonly children: readonly ReactNode[];
  readonly activeIndex: number;
  readonly onActiveIndexChange: (index: number) => void;
};

/** Receipts side by side: one comes to rest in the middle, its neighbours peep in. */
export function ReceiptCarousel({ children, activeIndex, onActiveIndexChange }: Props) {
  const list = useRef<ScrollView>(null);
  const last = children.length - 1;

  function readPosition(offset: number) {
    // Pulled past its ends, the list is still on its first or last receipt.
    onActiveIndexChange(Math.min(last, Math.max(0, Math.round(offset / slideWidth))));
  }

  return (
    <>
      <ScrollView
        ref={list}
        horizontal
        // Phones stop at every interval, browsers at every child.
        snapToInterval={slideWidth}
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => readPosition(nativeEvent.contentOffset.x)}
        style={styles.list}
        contentContainerStyle={styles.slides}
      >
        {Children.map(children, (receipt, index) => (
          <Slide isActive={index === activeIndex}>{receipt}</Slide>
        ))}
      </ScrollView>
      <View role="tablist" style={styles.dots}>
        {Children.map(children, (_, index) => (
          <Dot
            label={`Receipt ${index + 1} of ${children.length}`}
            isActive={index === activeIndex}
            onPress={() => list.current?.scrollTo({ x: index * slideWidth })}
          />
        ))}
      </View>
    </>
  );
}

function Slide({ isActive, children }: { isActive: boolean; children: ReactNode }) {
  const scale = useTransition(isActive ? 1 : 0.9, 200);
  const opacity = useTransition(isActive ? 1 : 0.6, 200);
  return (
    <Animated.View style={[styles.slide, { opacity, transform: [{ scale }] }]}>
      {children}
    </Animated.View>
  );
}

type DotProps = {
  readonly label: string;
  readonly isActive: boolean;
  readonly onPress: () => void;
};

function Dot({ label, isActive, onPress }: DotProps) {
  return (
    <Pressable
      role="tab"
      aria-label={label}
      aria-selected={isActive}
      onPress={onPress}
      style={styles.dotField}
    >
      <View style={[styles.dot, !isActive && styles.inactiveDot]} />
    </Pressable>
  );
}

const slideWidth = dimensions.width / 1.4;
const margin = (dimensions.width - slideWidth) / 2;

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  slides: { paddingRight: 2 * margin },
  // Moved, not padded, so that a slide in the middle stands at a multiple of its width.
  slide: { flexGrow: 1, left: margin, width: slideWidth },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dotField: { paddingHorizontal: 10, paddingVertical: 16 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: color.light },
  inactiveDot: { opacity: 0.4, transform: [{ scale: 0.6 }] },
});
