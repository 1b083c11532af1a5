import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';

type Props = {
  readonly cx: number;
  readonly cy: number;
  readonly r: number;
  readonly stops: readonly (readonly [offset: number, color: string])[];
};

/** Fills its parent, behind what comes after, with circles of colour around a point of the window. */
export function RadialFill({ cx, cy, r, stops }: Props) {
  const id = useId();
  return (
    // In a box of its own: phones measure a share of a padded parent without its padding.
    <View style={StyleSheet.absoluteFill}>
      <Svg aria-hidden width="100%" height="100%">
        <Defs>
          <RadialGradient id={id} cx={cx} cy={cy} r={r} gradientUnits="userSpaceOnUse">
            {stops.map(([offset, color]) => (
              <Stop key={offset} offset={offset} stopColor={color} />
            ))}
          </RadialGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
