import type { ReactNode } from 'react';
import { useId } from 'react';
import { Circle, ClipPath, Defs, Ellipse, G, Polygon } from 'react-native-svg';
import { ink } from '../../ink';

/** The pale disc that the family's pictures stand on, with two of the mark's peaks in it. */
export function Backdrop({ x, y, radius }: { x: number; y: number; radius: number }) {
  const clip = useId();
  const peak = (left: number, half: number, height: number) =>
    `${x + left - half},${y + radius} ${x + left},${y + radius - height} ${x + left + half},${y + radius}`;
  return (
    <G>
      <Defs>
        <ClipPath id={clip}>
          <Circle cx={x} cy={y} r={radius} />
        </ClipPath>
      </Defs>
      <Circle cx={x} cy={y} r={radius} fill={ink.mist} />
      <G clipPath={`url(#${clip})`}>
        <Polygon
          fill={ink.paleSky}
          opacity={0.55}
          points={peak(-radius * 0.55, radius * 0.62, radius * 1.25)}
        />
        <Polygon
          fill={ink.paleSky}
          opacity={0.8}
          points={peak(radius * 0.5, radius * 0.7, radius * 0.95)}
        />
      </G>
    </G>
  );
}

export function Ground({ x, y, width }: { x: number; y: number; width: number }) {
  return <Ellipse cx={x} cy={y} rx={width / 2} ry={width / 22} fill={ink.navy} opacity={0.1} />;
}

/** What the carousels' pictures of 360 by 260 stand on. */
export function Stage({ children }: { children: ReactNode }) {
  return (
    <G>
      <Backdrop x={180} y={130} radius={115} />
      <Ground x={180} y={240} width={170} />
      {children}
    </G>
  );
}
