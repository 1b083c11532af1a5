import type { CSSProperties, SVGProps } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';

// A browser draws these elements by itself: the bundler gives it this file in place of `react-native-svg`.
export const Circle = 'circle';
export const ClipPath = 'clipPath';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const G = 'g';
export const Line = 'line';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Polygon = 'polygon';
export const Polyline = 'polyline';
export const RadialGradient = 'radialGradient';
export const Rect = 'rect';
export const Stop = 'stop';
export const Text = 'text';

type Props = Omit<SVGProps<SVGSVGElement>, 'style'> & {
  style?: StyleProp<CSSProperties>;
  testID?: string;
};

export function Svg({ style, testID, ...props }: Props) {
  return <svg {...props} data-testid={testID} style={StyleSheet.flatten(style)} />;
}
