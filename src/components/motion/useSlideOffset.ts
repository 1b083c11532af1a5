import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver } from '@/platform/display/nativeDriver';

const rise = { duration: 350, easing: Easing.bezier(0.28, 0, 0.63, 1) };
export const sinkingTime = 250;
const sink = { duration: sinkingTime, easing: Easing.cubic };

/**
 * Slides something of this height up from below its place when shown, and back when not. The answer is
 * a `transform`, so the slide costs no layout.
 */
export function useSlideOffset(isShown: boolean, height: number, delay = 0) {
  const [distance] = useState(() => new Animated.Value(height));

  useEffect(() => {
    const slide = Animated.timing(distance, {
      ...(isShown ? rise : sink),
      toValue: isShown ? 0 : height,
      delay,
      useNativeDriver: hasNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [distance, isShown, height, delay]);

  return [{ translateY: distance }];
}
