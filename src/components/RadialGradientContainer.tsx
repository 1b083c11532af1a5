/*
 * Puts a two-colour radial gradient and then its children into a container of full height.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dimensions } from '@/platform/display/dimensions';
import { RadialFill } from './RadialFill';

type Props = { readonly children: ReactNode; readonly style?: StyleProp<ViewStyle> };

/** The blue ground of a notice that fills the screen. */
export function RadialGradientContainer({ children, style }: Props) {
  // These are the screen's measures, not the container's. At 400 by 800 the centre is at 200, 400
  // and the radius is 400, which reaches past both sides.
  const { width, height } = dimensions;
  return (
    <View style={[styles.container, style]}>
      <RadialFill
        cx={width / 2}
        cy={height / 2}
        r={height / 2}
        stops={[
          [0.4, '#0294cd'],
          [1, '#015b9e'],
        ]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { height: '100%' } });
