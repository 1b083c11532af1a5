import { StyleSheet } from 'react-native';
import { Polygon, Svg } from 'react-native-svg';
import { useDimensions } from '@/platform/display/dimensions';
import { color } from '@/shared/theme/theme';

/** Two triangles behind a screen's content, as high as the window. */
export function TriangleBackground() {
  const { width, height } = useDimensions();
  const pointingRight = (share: number) => `0,0 ${width * share},${height / 2} 0,${height}`;
  return (
    <Svg aria-hidden style={styles.behind} width={width} height={height}>
      <Polygon points={pointingRight(0.7)} fill="rgba(120, 220, 250, 0.2)" />
      <Polygon points={pointingRight(0.65)} fill={color.special.lightGrey} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  behind: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
