/*
 * Draws the given icon and turns it half round by an animated `transform`, which moves no
 * neighbours.
 */
import { Animated } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { iconSize } from '@/shared/theme/theme';
import { useTransition } from './useTransition';

type Props = { readonly icon: ImageComponent; readonly isTurned: boolean; readonly size?: number };

/** Stands beside what unfolds, and turns over while that is open. */
export function TurningArrow({ icon: Arrow, isTurned, size = iconSize.small }: Props) {
  // An arrow first drawn turned starts at 1 and stands at 180deg without a run; halfway through a
  // later one it is at 90deg.
  const rotate = useTransition(isTurned ? 1 : 0, 200).interpolate({
    inputRange: [0, 1],
    outputRange: ['0deg', '180deg'],
  });

  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Arrow width={size} height={size} />
    </Animated.View>
  );
}
