import { useId } from 'react';
import { Circle, ClipPath, Defs, G, LinearGradient, Polygon, Rect, Stop } from 'react-native-svg';
import { background } from '../drawing';
import { ink } from '../ink';

interface SunProps {
  x: number;
  y: number;
  radius: number;
  fill?: string;
  /** How far its light reaches, in its own radii. */
  rings: readonly number[];
}

function Sun({ x, y, radius, fill = ink.yellow, rings }: SunProps) {
  return (
    <G>
      {rings.map(ring => (
        <Circle key={ring} cx={x} cy={y} r={radius * ring} fill={ink.white} opacity={0.1} />
      ))}
      <Circle cx={x} cy={y} r={radius} fill={fill} />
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

/** It has the shape of the bank's mark. */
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

const sea = 400;
const sun = { x: 196, radius: 46 };

/** Sunrise over the sea. */
function Sunrise() {
  const sky = useId();
  const water = useId();
  const land = useId();

  return (
    <G>
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={ink.navy} />
          <Stop offset="0.45" stopColor={ink.darkBlue} />
          <Stop offset="0.82" stopColor={ink.sky} />
          <Stop offset="1" stopColor={ink.cream} />
        </LinearGradient>
        <LinearGradient id={water} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={ink.blue} />
          <Stop offset="0.5" stopColor={ink.deepBlue} />
          <Stop offset="1" stopColor={ink.navy} />
        </LinearGradient>
        <ClipPath id={land}>
          <Rect width={390} height={sea} />
        </ClipPath>
      </Defs>
      <Rect width={390} height={sea + 1} fill={`url(#${sky})`} />
      <G clipPath={`url(#${land})`}>
        <Sun {...sun} y={sea - sun.radius * 0.75} rings={[3.2, 2.3, 1.55]} />
        <Peak x={46} foot={sea} tall={168} lit={1} />
        <Peak x={338} foot={sea} tall={212} lit={-1} />
        <Peak x={120} foot={sea} tall={84} lit={1} />
        <Peak x={268} foot={sea} tall={66} lit={-1} />
      </G>
      <Rect y={sea} width={390} height={844 - sea} fill={`url(#${water})`} />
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

/** Morning over the mountains; a phone shows only the middle. The sun stands above the greeting, and above the buttons when they rise. */
function Morning() {
  const sky = useId();
  return (
    <G>
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={ink.navy} />
          <Stop offset="1" stopColor={ink.sky} />
        </LinearGradient>
      </Defs>
      <Rect width={1300} height={230} fill={`url(#${sky})`} />
      {/* Dimmed, a purer yellow would turn to olive. */}
      <Sun x={700} y={70} radius={20} fill="#ffd04d" rings={[2.3, 1.6]} />
      <Peak x={877} foot={230} tall={104} lit={-1} />
      <Peak x={773} foot={230} tall={92} lit={-1} />
      <Peak x={821} foot={230} tall={132} lit={-1} />
    </G>
  );
}

export const splashScreenPortrait = background(390, 844, Sunrise);
export const splashScreenHorizontal = background(1300, 230, Morning);
