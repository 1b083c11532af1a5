import { type RefObject, useEffect, useState } from 'react';
import { Animated, type ScrollView } from 'react-native';
import { openingTime } from '../accordion/openingTime';

/**
 * Moves a page while an accordion's card opens in it, so that both come to rest together. The owner
 * keeps how far the page is scrolled, in a ref that is named so because React Compiler would take the
 * value of any other for a reason to draw again.
 */
export function useScrollAlong(
  page: RefObject<Pick<ScrollView, 'scrollTo'> | null>,
  scrolledRef: RefObject<number>,
) {
  const [position] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const listener = position.addListener(({ value }) =>
      page.current?.scrollTo({ y: value, animated: false }),
    );
    return () => position.removeListener(listener);
  }, [position, page]);

  return (y: number) => {
    position.setValue(scrolledRef.current);
    // Elsewhere it has to be held: while a card above closes, the page may be too short to reach there.
    if (y === 0 && scrolledRef.current === 0) return;
    const move = (duration: number) =>
      Animated.timing(position, { toValue: y, duration, useNativeDriver: false });
    // Android scrolls before it lays out: only a frame later is the page as long as the open card makes it.
    Animated.sequence([move(openingTime), move(1)]).start();
  };
}
