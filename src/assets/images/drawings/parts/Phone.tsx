import type { ReactNode } from 'react';
import { G, Rect } from 'react-native-svg';
import { ink } from '../../ink';
import type { Placed } from './Placed';

/** A phone of 100 by 196 whose screen, 88 by 184, is drawn from its own corner. */
export function Phone({
  at,
  screen = ink.white,
  children,
}: Placed & { screen?: string; children?: ReactNode }) {
  return (
    <G transform={at}>
      <Rect width={100} height={196} rx={16} fill={ink.navy} />
      <Rect x={6} y={6} width={88} height={184} rx={11} fill={screen} />
      <G transform="translate(6 6)">{children}</G>
      <Rect x={38} y={10} width={24} height={5} rx={2.5} fill={ink.navy} />
    </G>
  );
}
