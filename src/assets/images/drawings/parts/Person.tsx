import { useId } from 'react';
import { Circle, ClipPath, Defs, Ellipse, G, Path, Rect } from 'react-native-svg';
import { ink } from '../../ink';
import type { Placed } from './Placed';

/** Head and shoulders on a field of 100 by 120. */
export function Person({
  at,
  shirt = ink.blue,
  skin = ink.skin,
  hair = 'short',
  headset = false,
}: Placed & { shirt?: string; skin?: string; hair?: 'short' | 'bun'; headset?: boolean }) {
  return (
    <G transform={at}>
      {hair === 'bun' && <Circle cx={50} cy={9} r={11} fill={ink.hair} />}
      {hair === 'bun' && <Ellipse cx={50} cy={36} rx={25} ry={27} fill={ink.hair} />}
      <Path d="M6 120c0-29 16-42 44-42s44 13 44 42z" fill={shirt} />
      <Path d="M41 60h18v20c0 5-4 8-9 8s-9-3-9-8z" fill={skin} />
      <Path d="M41 68c5 5 13 5 18 0v6c-5 4-13 4-18 0z" fill={ink.hair} opacity={0.25} />
      <Rect x={31} y={18} width={38} height={50} rx={19} fill={skin} />
      {hair === 'short' ? (
        <Path
          d="M29 40c-4-20 6-30 21-30s25 10 21 30c-2-8-6-12-9-13c-8 3-17 3-24 0c-4 2-7 6-9 13z"
          fill={ink.hair}
        />
      ) : (
        <Path
          d="M29 42c-2-18 7-29 21-29s23 11 21 29c-3-10-9-16-21-17c-12 1-18 7-21 17z"
          fill={ink.hair}
        />
      )}
      <Circle cx={42.5} cy={43} r={2.1} fill={ink.hair} />
      <Circle cx={57.5} cy={43} r={2.1} fill={ink.hair} />
      <Path
        d="M43 53c4 4.5 10 4.5 14 0"
        fill="none"
        stroke={ink.white}
        strokeWidth={2.6}
        strokeLinecap="round"
      />
      {headset && (
        <G>
          <Path d="M29 42c0-40 42-40 42 0" fill="none" stroke={ink.navy} strokeWidth={3.5} />
          <Rect x={25} y={37} width={8} height={16} rx={4} fill={ink.yellow} />
          <Rect x={67} y={37} width={8} height={16} rx={4} fill={ink.yellow} />
          <Path
            d="M71 52c0 9-6 12-13 12"
            fill="none"
            stroke={ink.navy}
            strokeWidth={2.6}
            strokeLinecap="round"
          />
          <Circle cx={57} cy={64} r={2.8} fill={ink.navy} />
        </G>
      )}
    </G>
  );
}

/** A person's portrait in a ring. */
export function Avatar({
  x,
  y,
  radius,
  color,
  ...person
}: { x: number; y: number; radius: number; color: string } & Omit<
  Parameters<typeof Person>[0],
  'at'
>) {
  const clip = useId();
  const scale = radius / 52;
  return (
    <G>
      <Defs>
        <ClipPath id={clip}>
          <Circle cx={x} cy={y} r={radius} />
        </ClipPath>
      </Defs>
      <Circle cx={x} cy={y} r={radius + 3.5} fill={ink.white} />
      <Circle cx={x} cy={y} r={radius} fill={color} />
      <G clipPath={`url(#${clip})`}>
        <Person {...person} at={`translate(${x - 50 * scale} ${y - 50 * scale}) scale(${scale})`} />
      </G>
    </G>
  );
}
