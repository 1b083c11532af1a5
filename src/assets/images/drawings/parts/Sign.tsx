import { Circle, G, Path } from 'react-native-svg';
import { ink } from '../../ink';

/** Simple signs on a 24 by 24 field, centred at the given place. */
const signs = {
  bolt: 'M13 2L5 14h6l-1 8l8-12h-6z',
  tick: 'M5 12.5l4.5 4.5L19 7.5',
  cross: 'M7 7l10 10M17 7L7 17',
  swap: 'M4 8.5h15l-4-4M20 15.5H5l4 4',
  lock: 'M6 11h12v9H6zM8.5 11V8a3.5 3.5 0 0 1 7 0v3',
  bill: 'M6 3h12v18l-3-2l-3 2l-3-2l-3 2zM9 8h6M9 12h6',
  trend: 'M4 17l5.5-6l4 3.5L20 7M15 7h5v5',
} as const;

export function Sign({
  name,
  x,
  y,
  size = 24,
  color = ink.white,
  weight = 2.2,
  solid = false,
}: {
  name: keyof typeof signs;
  x: number;
  y: number;
  size?: number;
  color?: string;
  weight?: number;
  solid?: boolean;
}) {
  const scale = size / 24;
  return (
    <Path
      d={signs[name]}
      transform={`translate(${x - size / 2} ${y - size / 2}) scale(${scale})`}
      fill={solid ? color : 'none'}
      stroke={color}
      strokeWidth={weight}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  );
}

/** A sign on a coloured disc with a soft shadow under it. */
export function SignDisc({
  name,
  x,
  y,
  radius,
  color,
  signColor = ink.white,
  solid,
}: {
  name: keyof typeof signs;
  x: number;
  y: number;
  radius: number;
  color: string;
  signColor?: string;
  solid?: boolean;
}) {
  return (
    <G>
      <Circle cx={x} cy={y + radius * 0.14} r={radius} fill={ink.navy} opacity={0.14} />
      <Circle cx={x} cy={y} r={radius} fill={color} />
      <Sign name={name} x={x} y={y} size={radius * 1.2} color={signColor} solid={solid} />
    </G>
  );
}
