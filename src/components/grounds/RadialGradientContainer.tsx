import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDimensions } from '@/platform/display/dimensions';
import { palette } from '@/shared/theme/palette';
import { color } from '@/shared/theme/theme';
import { RadialFill } from './RadialFill';

type Props = { readonly children: ReactNode; readonly style?: StyleProp<ViewStyle> };

export const groundEdge = palette.blue['00478B'];

/** The blue ground of a notice that fills the screen, dark enough for small white and yellow words. */
export function RadialGradientContainer({ children, style }: Props) {
  const { width, height } = useDimensions();
  return (
    <View style={[styles.container, style]}>
      <RadialFill
        cx={width / 2}
        cy={height / 2}
        r={height / 2}
        stops={[
          [0.4, color.special.darkBlue],
          [1, groundEdge],
        ]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { height: '100%' } });
