import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dimensions } from '@/platform/display/dimensions';
import { color } from '@/shared/theme/theme';
import { RadialFill } from './RadialFill';

type Props = {
  readonly size?: 'medium' | 'large';
  /** For any other height; without one the band fills its parent. */
  readonly height?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
};

const heights = { medium: 165, large: 250 };

/** The blue backdrop of a header that holds more than its title: a card, a name. */
export function Gradient({ size, height, style, children }: Props) {
  const shownHeight = size ? heights[size] : height;
  const { gradient } = color;

  return (
    <View style={[styles.band, style, shownHeight !== undefined && { height: shownHeight }]}>
      <RadialFill
        cx={dimensions.width / 2.3}
        cy={dimensions.height / 3.5}
        r={dimensions.height / 3}
        stops={[
          [0.2, gradient.start],
          [1, gradient.end],
        ]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: '100%', alignItems: 'center', justifyContent: 'center' },
});
