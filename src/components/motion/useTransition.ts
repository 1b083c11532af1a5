import { useEffect, useRef, useState } from 'react';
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
  const aim = useRef(target);
  useEffect(() => {
    // A run to where it already stands would cost its frames while a scene is first drawn.
    if (aim.current === target) return;
    aim.current = target;
    Animated.timing(value, { toValue: target, duration, useNativeDriver }).start();
  }, [value, target, duration, useNativeDriver]);
  return value;
}
