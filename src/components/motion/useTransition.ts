import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/display/nativeDriver';

/** An animated number that runs to its target whenever that changes, from wherever it stands. */
export function useTransition(
  target: number,
  duration: number,
  /** False for what changes sizes or colours; positions and turns are moved by the phone itself. */
  useNativeDriver = hasNativeDriver,
) {
  const [value] = useState(() => new Animated.Value(target));
  useEffect(() => {
    const run = Animated.timing(value, { toValue: target, duration, useNativeDriver });
    run.start();
    return () => run.stop();
  }, [value, target, duration, useNativeDriver]);
  return value;
}
