import type { ReactNode } from 'react';
import { useId } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { drawing } from '../drawing';
import { ink } from '../ink';
import { BankCard } from './parts/BankCard';
import { Caption } from './parts/Caption';
import { Mark } from './parts/Mark';
import { Avatar, Person } from './parts/Person';
import { Phone } from './parts/Phone';
import type { Placed } from './parts/Placed';
import { SignDisc } from './parts/Sign';
import { Backdrop, Stage } from './parts/Stage';

/** A speech bubble, its square corner towards the speaker. */
function Bubble({
  at,
  width,
  height,
  color,
  tail = 'left',
  children,
}: Placed & {
  width: number;
  height: number;
  color: string;
  tail?: 'left' | 'right';
  children?: ReactNode;
}) {
  const round = (x: number, y: number) => `a14 14 0 0 1 ${x} ${y}`;
  const outline =
    tail === 'left'
      ? `M0 ${height}V14${round(14, -14)}H${width - 14}${round(14, 14)}V${height - 14}${round(-14, 14)}z`
      : `M${width} ${height}H14${round(-14, -14)}V14${round(14, -14)}H${width - 14}${round(14, 14)}z`;
  return (
    <G transform={at}>
      <Path d={outline} fill={color} />
      {children}
    </G>
  );
}

/** Somebody in front of the disc, whose lower edge cuts them off. */
function Portrait({ children }: { children: ReactNode }) {
  const edge = useId();
  return (
    <G>
      <Defs>
        <ClipPath id={edge}>
          <Path d="M30 0h300v136h-35a115 115 0 0 1-230 0H30z" />
        </ClipPath>
      </Defs>
      <Backdrop x={180} y={136} radius={115} />
      <G clipPath={`url(#${edge})`}>{children}</G>
    </G>
  );
}

export const heyThere = drawing(360, 260, () => (
  <G>
    <Portrait>
      <Person at="translate(98 66) scale(1.55)" shirt={ink.blue} hair="bun" />
      <Path
        d="M216 238c24 0 34-30 31-68"
        fill="none"
        stroke={ink.blue}
        strokeWidth={27}
        strokeLinecap="round"
      />
    </Portrait>
    <G transform="translate(-18 2)">
      <Path d="M266 172l-2-26" stroke={ink.skin} strokeWidth={15} strokeLinecap="round" />
      <Path
        d="M262 134l-12-13M261 130l-4-22M265 130l6-21M269 135l13-13"
        stroke={ink.skin}
        strokeWidth={7}
        strokeLinecap="round"
      />
      <Circle cx={265} cy={137} r={11} fill={ink.skin} />
      <Path
        d="M293 112c6 8 7 17 4 26M304 104c9 12 10 27 5 41"
        fill="none"
        stroke={ink.amber}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </G>
    <Bubble at="translate(36 30)" width={92} height={52} color={ink.navy} tail="right">
      <Mark at="translate(14 11) scale(0.75)" letters={ink.white} peak={ink.white} />
    </Bubble>
  </G>
));

export const tapToTopUp = drawing(360, 260, () => (
  <Stage>
    <Path
      d="M96 96c20-30 40-34 62-30M264 96c-20-30-40-34-62-30"
      fill="none"
      stroke={ink.sky}
      strokeWidth={3}
      strokeDasharray="1 8"
      strokeLinecap="round"
    />
    <Phone at="translate(130 40)">
      <Path d="M0 11A11 11 0 0 1 11 0h66a11 11 0 0 1 11 11v41H0z" fill={ink.blue} />
      <Mark at="translate(27 22) scale(0.4)" letters={ink.white} peak={ink.white} />
      {['500', '1,000', '2,000'].map((amount, row) => (
        <G key={amount} transform={`translate(10 ${64 + row * 28})`}>
          <Rect width={68} height={21} rx={6} fill={row === 1 ? ink.yellow : ink.lightGrey} />
          <Caption text={amount} x={34} y={14.5} size={10.5} weight="600" anchor="middle" />
        </G>
      ))}
      <Rect x={10} y={152} width={68} height={20} rx={10} fill={ink.navy} />
    </Phone>
    <Avatar x={84} y={124} radius={30} color={ink.amber} shirt={ink.navy} />
    <Avatar
      x={276}
      y={124}
      radius={30}
      color={ink.sky}
      shirt={ink.yellow}
      skin={ink.deepSkin}
      hair="bun"
    />
    <SignDisc
      name="bolt"
      x={226}
      y={206}
      radius={24}
      color={ink.amber}
      signColor={ink.navy}
      solid
    />
  </Stage>
));

export const chatWithUs = drawing(360, 260, () => (
  <G>
    <Portrait>
      <Person at="translate(102 66) scale(1.55)" shirt={ink.navy} skin={ink.deepSkin} headset />
    </Portrait>
    <Bubble at="translate(22 54)" width={92} height={50} color={ink.blue} tail="right">
      <Rect x={14} y={15} width={62} height={6} rx={3} fill={ink.white} />
      <Rect x={14} y={28} width={40} height={6} rx={3} fill={ink.white} opacity={0.6} />
    </Bubble>
    <Bubble at="translate(254 96)" width={78} height={42} color={ink.yellow}>
      {[0, 1, 2].map(dot => (
        <Circle key={dot} cx={23 + dot * 16} cy={21} r={5} fill={ink.navy} />
      ))}
    </Bubble>
  </G>
));

export const convenience = drawing(360, 260, () => (
  <Stage>
    <Phone at="translate(130 40)">
      <BankCard at="translate(8 28) scale(0.45)" chip="none">
        <Mark at="translate(12 12) scale(0.5)" letters={ink.white} peak={ink.white} />
        <Rect x={14} y={70} width={80} height={12} rx={6} fill={ink.white} />
      </BankCard>
      {[ink.sky, ink.amber, ink.green].map((color, row) => (
        <G key={color} transform={`translate(8 ${86 + row * 28})`}>
          <Circle cx={9} cy={9} r={9} fill={color} />
          <Rect x={24} y={2} width={30} height={5} rx={2.5} fill={ink.navy} />
          <Rect x={24} y={11} width={20} height={4} rx={2} fill={ink.silver} />
          <Rect x={60} y={6} width={12} height={5} rx={2.5} fill={ink.grey} />
        </G>
      ))}
    </Phone>
    <SignDisc name="swap" x={88} y={92} radius={25} color={ink.blue} />
    <SignDisc name="bill" x={272} y={76} radius={25} color={ink.amber} signColor={ink.navy} />
    <SignDisc
      name="bolt"
      x={284}
      y={162}
      radius={22}
      color={ink.navy}
      signColor={ink.yellow}
      solid
    />
    <SignDisc name="trend" x={80} y={174} radius={22} color={ink.green} />
  </Stage>
));
