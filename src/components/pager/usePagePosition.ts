import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

type Pages = {
  readonly index: number;
  readonly count: number;
  readonly pageWidth: number;
  readonly onIndexChange: (index: number) => void;
};

/** Props that keep a horizontal list and its owner's index on the same page, whichever moves first. */
export function usePagePosition({ index, count, pageWidth, onIndexChange }: Pages) {
  const list = useRef<ScrollView>(null);
  const page = useRef(index);
  // The pages that it passes on its way to the owner's are nobody's choice.
  const isOnItsWay = useRef(false);

  useEffect(() => {
    if (index === page.current) return;
    page.current = index;
    isOnItsWay.current = true;
    list.current?.scrollTo({ x: index * pageWidth });
  }, [index, pageWidth]);

  return {
    ref: list,
    // Laid out anew after it was hidden, a list stands at its beginning.
    onLayout: () => list.current?.scrollTo({ x: index * pageWidth, animated: false }),
    onTouchMove() {
      isOnItsWay.current = false;
    },
    onScrollBeginDrag() {
      isOnItsWay.current = false;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const nearest = Math.round(nativeEvent.contentOffset.x / pageWidth);
      if (nearest === page.current) isOnItsWay.current = false;
      else if (!isOnItsWay.current && nearest >= 0 && nearest < count) {
        page.current = nearest;
        onIndexChange(nearest);
      }
    },
  };
}
