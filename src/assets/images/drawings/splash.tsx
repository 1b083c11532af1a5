import { useId } from 'react';
import { Circle, ClipPath, Defs, G, LinearGradient, Polygon, Rect, Stop } from 'react-native-svg';
import { background } from '../drawing';
import { ink } from '../ink';

interface Props {
  width: number;
  height: number;
  /** Where the water begins. */
  sea: number;
  /** How far down, from 0 to 1, the sky stays dark. */
  night: number;
  sun: { x: number; radius: number };
  /** How far from the left and how tall, the farthest first. */
  peaks: [x: number, height: number][];
}

/** Sunrise over the sea between peaks of the mark's own shape. */
function Sunrise({ width, height, sea, night, sun, peaks }: Props) {
  const sky = useId();
  const water = useId();
  const land = useId();
  const rising = sea - sun.radius * 0.75;

  return (
    <G>
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={ink.navy} />
          <Stop offset={night} stopColor={ink.darkBlue} />
          <Stop offset={night + (1 - night) * 0.67} stopColor={ink.sky} />
          <Stop offset="1" stopColor={ink.cream} />
        </LinearGradient>
        <LinearGradient id={water} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={ink.blue} />
          <Stop offset="0.5" stopColor={ink.deepBlue} />
          <Stop offset="1" stopColor={ink.navy} />
        </LinearGradient>
        <ClipPath id={land}>
          <Rect width={width} height={sea} />
        </ClipPath>
      </Defs>
      <Rect width={width} height={sea + 1} fill={`url(#${sky})`} />
      <G clipPath={`url(#${land})`}>
        {[3.2, 2.3, 1.55].map(ring => (
          <Circle
            key={ring}
            cx={sun.x}
            cy={rising}
            r={sun.radius * ring}
            fill={ink.white}
            opacity={0.1}
          />
        ))}
        <Circle cx={sun.x} cy={rising} r={sun.radius} fill={ink.yellow} />
        {peaks.map(([x, tall]) => (
          <Peak key={x} x={x} foot={sea} tall={tall} lit={Math.sign(sun.x - x)} />
        ))}
      </G>
      <Rect y={sea} width={width} height={height - sea} fill={`url(#${water})`} />
      {[1, 0.86, 0.7, 0.52, 0.32].map((length, row) => (
        <Rect
          key={length}
          x={sun.x - sun.radius * length}
          y={sea + sun.radius * (0.2 + row * 0.27)}
          width={sun.radius * 2 * length}
          height={sun.radius * 0.08}
          rx={sun.radius * 0.04}
          fill={ink.yellow}
          opacity={0.8 * length}
        />
      ))}
    </G>
  );
}

interface PeakProps {
  x: number;
  foot: number;
  tall: number;
  /** The side the light falls on: 1 is the right one. */
  lit: number;
}

function Peak({ x, foot, tall, lit }: PeakProps) {
  const half = tall * 0.45;
  return (
    <G>
      <Polygon
        fill={ink.deepBlue}
        points={`${x - half},${foot} ${x},${foot - tall} ${x + half},${foot}`}
      />
      <Polygon
        fill={ink.blue}
        points={`${x},${foot - tall} ${x + half * lit},${foot} ${x + half * lit * 0.3},${foot}`}
      />
    </G>
  );
}

export const splashScreenPortrait = background(390, 844, () => (
  <Sunrise
    width={390}
    height={844}
    sea={400}
    night={0.45}
    sun={{ x: 196, radius: 46 }}
    peaks={[
      [46, 168],
      [338, 212],
      [120, 84],
      [268, 66],
    ]}
  />
));

// White words stand in its sky, which stays dark down to the sun.
export const splashScreenHorizontal = background(640, 360, () => (
  <Sunrise
    width={640}
    height={360}
    sea={270}
    night={0.76}
    sun={{ x: 320, radius: 36 }}
    peaks={[
      [92, 104],
      [552, 128],
      [216, 52],
      [416, 40],
    ]}
  />
));
