import { G, Polygon } from 'react-native-svg';
import { ink } from '../../ink';
import type { Placed } from './Placed';

/** The bank's mark on an 85 by 40 field: two peaks of one line, the sun rising in the first. */
export function Mark({
  at,
  letters = ink.navy,
  peak = ink.blue,
  sun = ink.yellow,
}: Placed & { letters?: string; peak?: string; sun?: string }) {
  return (
    <G transform={at}>
      <Polygon
        fill={letters}
        points="10,2 37,2 34.7,9 16,31 27.3,31 25,38 2,38 4.3,31 23,9 7.7,9"
      />
      <Polygon fill={peak} points="28,38 40,2 48,2 60,38 52,38 44,14 36,38" />
      <Polygon fill={letters} points="51,2 63,38 71,38 83,2 75,2 67,26 59,2" />
      <Polygon fill={sun} points="39,38 44,23 49,38" />
    </G>
  );
}
