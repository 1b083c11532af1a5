import { Path, Svg } from 'react-native-svg';
import type { GlyphProps } from './icon';

/** A bank with a plus, in the manner of the icon set, which has none. */
export function BankPlus({ width, height, color, strokeWidth }: GlyphProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24">
      <Path
        d="M2.5 9.5L11 4l8.5 5.5zM5.5 9.5V17M11 9.5V17M16.5 9.5v2M2.5 20H12M18 14.5v7M14.5 18h7"
        fill="none"
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** Solid, because an outline is lost at the size of a status dot. */
export function Warning({ width, height, color }: GlyphProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24">
      <Path
        d="M12 2.5a2 2 0 0 1 1.75 1l8.2 14.5a2 2 0 0 1-1.75 3H3.8a2 2 0 0 1-1.75-3l8.2-14.5a2 2 0 0 1 1.75-1zM10.6 8.5v6h2.8v-6zM10.6 16.2v2.5h2.8v-2.5z"
        fill={color}
        fillRule="evenodd"
      />
    </Svg>
  );
}
