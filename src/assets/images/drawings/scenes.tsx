import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { drawing } from '../drawing';
import { ink } from '../ink';
import { BankCard, HiddenDigits } from './parts/BankCard';
import { Caption } from './parts/Caption';
import { Mark } from './parts/Mark';
import { Avatar } from './parts/Person';
import { Phone } from './parts/Phone';
import type { Placed } from './parts/Placed';
import { Sign, SignDisc } from './parts/Sign';
import { Backdrop, Ground } from './parts/Stage';

function Sheet({ at }: Placed) {
  return (
    <G transform={at}>
      <Rect y={3} width={68} height={86} rx={8} fill={ink.navy} opacity={0.1} />
      <Rect width={68} height={86} rx={8} fill={ink.white} />
      <Rect x={11} y={13} width={28} height={6} rx={3} fill={ink.blue} />
      {[30, 43, 56, 69].map((y, row) => (
        <G key={y}>
          <Circle cx={14} cy={y + 2} r={3.5} fill={ink.paleSky} />
          <Rect x={22} y={y} width={row % 2 ? 24 : 33} height={4.5} rx={2.25} fill={ink.silver} />
        </G>
      ))}
    </G>
  );
}

function Lens({ x, y, radius }: { x: number; y: number; radius: number }) {
  const edge = radius * 0.74;
  return (
    <G>
      <Path
        d={`M${x + edge} ${y + edge}l${radius * 0.75} ${radius * 0.75}`}
        stroke={ink.navy}
        strokeWidth={radius * 0.34}
        strokeLinecap="round"
      />
      <Circle
        cx={x}
        cy={y}
        r={radius}
        fill={ink.mist}
        stroke={ink.navy}
        strokeWidth={radius * 0.2}
      />
      <Path
        d={`M${x - radius * 0.5} ${y - radius * 0.1}a${radius * 0.52} ${radius * 0.52} 0 0 1 ${radius * 0.42} ${-radius * 0.42}`}
        fill="none"
        stroke={ink.white}
        strokeWidth={radius * 0.16}
        strokeLinecap="round"
      />
    </G>
  );
}

export const noResultsFound = drawing(150, 150, () => (
  <G>
    <Backdrop x={75} y={75} radius={68} />
    <Sheet at="translate(36 28)" />
    <Lens x={94} y={88} radius={24} />
  </G>
));

export const noResults = drawing(150, 150, () => (
  <G>
    <Backdrop x={75} y={75} radius={68} />
    <Avatar x={52} y={56} radius={22} color={ink.amber} shirt={ink.navy} />
    <Avatar
      x={104}
      y={66}
      radius={17}
      color={ink.sky}
      shirt={ink.yellow}
      skin={ink.deepSkin}
      hair="bun"
    />
    <Lens x={76} y={94} radius={23} />
    <Sign name="cross" x={76} y={94} size={26} color={ink.navy} weight={3} />
  </G>
));

export const errorFetchingData = drawing(150, 150, () => (
  <G>
    <Backdrop x={75} y={75} radius={68} />
    <Path
      d="M45 84a20 20 0 0 1 2-40a28 28 0 0 1 53-4a22 22 0 0 1 5 44z"
      fill={ink.white}
      stroke={ink.blue}
      strokeWidth={4}
      strokeLinejoin="round"
    />
    <Path d="M75 100v8M75 118v8" stroke={ink.blue} strokeWidth={4} strokeLinecap="round" />
    <SignDisc name="cross" x={75} y={68} radius={15} color={ink.amber} signColor={ink.navy} />
    <Rect x={48} y={126} width={54} height={9} rx={4.5} fill={ink.navy} />
  </G>
));

export const comingSoon = drawing(150, 150, () => (
  <G>
    <Backdrop x={75} y={75} radius={68} />
    <Circle cx={75} cy={84} r={21} fill={ink.yellow} />
    <Path
      d="M75 51v-13M52 60l-9-9M98 60l9-9"
      stroke={ink.amber}
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Path d="M14 106L44 68l24 38zM136 106L108 64l-30 42z" fill={ink.blue} />
    <Rect x={10} y={102} width={130} height={8} rx={4} fill={ink.navy} />
  </G>
));

export const estimatedWaitTime = drawing(120, 120, () => (
  <G>
    <Backdrop x={60} y={60} radius={56} />
    <Circle cx={60} cy={60} r={34} fill={ink.white} stroke={ink.blue} strokeWidth={7} />
    <Path
      d="M60 26a34 34 0 0 1 34 34"
      fill="none"
      stroke={ink.amber}
      strokeWidth={7}
      strokeLinecap="round"
    />
    <Path
      d="M60 42v18l12 8"
      fill="none"
      stroke={ink.navy}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>
));

function Banknote({ at }: Placed) {
  return (
    <G transform={at}>
      <Rect width={64} height={36} rx={5} fill={ink.green} />
      <Rect
        x={4}
        y={4}
        width={56}
        height={28}
        rx={3}
        fill="none"
        stroke={ink.white}
        strokeWidth={1.5}
        opacity={0.7}
      />
      <Circle cx={32} cy={18} r={9} fill={ink.white} />
      <Caption
        text="$"
        x={32}
        y={23}
        size={13}
        color={ink.darkGreen}
        weight="700"
        anchor="middle"
      />
    </G>
  );
}

export const quickSendSetupImage = drawing(300, 150, () => (
  <G>
    <Backdrop x={150} y={75} radius={70} />
    <Path
      d="M84 52c36-34 96-34 132 0"
      fill="none"
      stroke={ink.blue}
      strokeWidth={3}
      strokeDasharray="1 9"
      strokeLinecap="round"
    />
    <Avatar x={52} y={82} radius={38} color={ink.amber} shirt={ink.navy} />
    <Avatar
      x={248}
      y={82}
      radius={38}
      color={ink.sky}
      shirt={ink.yellow}
      skin={ink.deepSkin}
      hair="bun"
    />
    <Banknote at="translate(117 74) rotate(-6)" />
    <SignDisc
      name="bolt"
      x={150}
      y={40}
      radius={19}
      color={ink.navy}
      signColor={ink.yellow}
      solid
    />
  </G>
));

export const topUpHeader = drawing(200, 110, () => (
  <G>
    <Backdrop x={100} y={55} radius={53} />
    <Path
      d="M132 34c7 5 11 12 11 21s-4 16-11 21M144 22c11 8 17 19 17 33s-6 25-17 33"
      fill="none"
      stroke={ink.sky}
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Path
      d="M68 34c-7 5-11 12-11 21s4 16 11 21M56 22c-11 8-17 19-17 33s6 25 17 33"
      fill="none"
      stroke={ink.sky}
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Phone at="translate(76 8) scale(0.48)">
      <Mark at="translate(18 30) scale(0.61)" />
    </Phone>
    <SignDisc name="bolt" x={100} y={66} radius={16} color={ink.amber} signColor={ink.navy} solid />
  </G>
));

function Coins({ x, foot, count }: { x: number; foot: number; count: number }) {
  return (
    <G>
      {Array.from({ length: count }, (_, coin) => foot - coin * 9).map(y => (
        <G key={y}>
          <Path d={`M${x - 24} ${y - 7}v7a24 7 0 0 0 48 0v-7z`} fill={ink.gold} />
          <Ellipse cx={x} cy={y - 7} rx={24} ry={7} fill={ink.amber} />
        </G>
      ))}
    </G>
  );
}

export const newAccountOpeningSelectAccount = drawing(300, 220, () => (
  <G>
    <Backdrop x={150} y={108} radius={98} />
    <Ground x={150} y={200} width={250} />
    <BankCard at="translate(52 62) rotate(-8) scale(0.86)">
      <Mark at="translate(12 8) scale(0.5)" letters={ink.white} peak={ink.white} />
      <HiddenDigits at="translate(16 78)" />
    </BankCard>
    <Coins x={112} foot={194} count={2} />
    <Coins x={166} foot={194} count={4} />
    <Coins x={220} foot={194} count={6} />
    <Path d="M220 134V92" stroke={ink.darkGreen} strokeWidth={5} strokeLinecap="round" />
    <Path
      d="M220 114c-4-18-18-24-34-22c2 16 16 26 34 22zM220 98c2-20 16-30 36-28c0 20-14 32-36 28z"
      fill={ink.green}
    />
  </G>
));
