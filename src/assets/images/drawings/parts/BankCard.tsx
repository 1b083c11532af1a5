import type { ReactNode } from 'react';
import { useId } from 'react';
import { Circle, ClipPath, Defs, G, Path, Polygon, Rect } from 'react-native-svg';
import { ink } from '../../ink';
import { Caption } from './Caption';
import { Fade } from './Fade';
import type { Placed } from './Placed';

/** A payment card of 160 by 100. */
export function BankCard({
  at,
  from = ink.sky,
  to = ink.deepBlue,
  chip = ink.amber,
  children,
}: Placed & { from?: string; to?: string; chip?: string; children?: ReactNode }) {
  const clip = useId();
  return (
    <G transform={at}>
      <Defs>
        <ClipPath id={clip}>
          <Rect width={160} height={100} rx={10} />
        </ClipPath>
      </Defs>
      <Fade from={from} to={to}>
        {fill => <Rect width={160} height={100} rx={10} fill={fill} />}
      </Fade>
      <G clipPath={`url(#${clip})`} fill={ink.white}>
        <Polygon points="70,100 112,-26 154,100" opacity={0.1} />
        <Polygon points="118,100 150,4 182,100" opacity={0.12} />
      </G>
      {chip !== 'none' && <Chip at="translate(14 36)" color={chip} />}
      {children}
    </G>
  );
}

function Chip({ at, color }: Placed & { color: string }) {
  return (
    <G transform={at}>
      <Rect width={22} height={17} rx={4} fill={color} />
      <Path
        d="M0 6h7v5H0M22 6h-7v5h7M7 0v17M15 0v17"
        fill="none"
        stroke={ink.navy}
        strokeOpacity={0.45}
        strokeWidth={1}
      />
    </G>
  );
}

/** A card number of which only the end can be read. */
export function HiddenDigits({ at, color = ink.white }: Placed & { color?: string }) {
  return (
    <G transform={at}>
      {[0, 1, 2].map(group =>
        [0, 1, 2, 3].map(dot => (
          <Circle key={`${group}${dot}`} cx={group * 30 + dot * 6} cy={0} r={1.8} fill={color} />
        )),
      )}
      <Caption text="4567" x={89} y={4} size={11} color={color} weight="600" />
    </G>
  );
}
