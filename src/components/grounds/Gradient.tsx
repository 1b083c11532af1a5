import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDimensions } from '@/platform/display/dimensions';
import { color } from '@/shared/theme/theme';
import { RadialFill } from './RadialFill';

type Props = {
  /** Without one the band fills its parent. */
  readonly height?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
};

/** The blue backdrop of a header that holds more than its title: a card, a name. */
export function Gradient({ height, style, children }: Props) {
  const { gradient } = color;
  const window = useDimensions();

  return (
    <View style={[styles.band, style, height !== undefined && { height }]}>
      <RadialFill
        cx={window.width / 2.3}
        cy={window.height / 3.5}
        r={window.height / 3}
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
