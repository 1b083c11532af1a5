import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { ink } from '../ink';
import { advert } from './parts/advert';
import { BankCard, HiddenDigits } from './parts/BankCard';
import { Caption } from './parts/Caption';
import { Lettering } from './parts/Lettering';
import { Mark } from './parts/Mark';
import { Phone } from './parts/Phone';
import type { Placed } from './parts/Placed';
import { Sign, SignDisc } from './parts/Sign';

function House({ at }: Placed) {
  return (
    <G transform={at}>
      <Rect x={12} y={40} width={76} height={52} fill={ink.white} />
      <Path d="M0 46L50 4l50 42l-6 7L50 17L6 53z" fill={ink.blue} />
      <Path d="M42 92V66a8 8 0 0 1 16 0v26z" fill={ink.navy} />
      <Rect x={20} y={58} width={14} height={14} rx={2} fill={ink.paleSky} />
      <Rect x={66} y={58} width={14} height={14} rx={2} fill={ink.paleSky} />
    </G>
  );
}

function Car({ at }: Placed) {
  return (
    <G transform={at}>
      <Path
        d="M4 26c0-7 5-9 12-10l8-11c2-3 5-5 9-5h20c5 0 8 2 11 5l10 10c9 1 14 4 14 12v6H4z"
        fill={ink.orange}
      />
      <Path d="M24 16l6-8c1-2 3-3 5-3h6v11zM46 5h6c3 0 5 1 7 3l8 8H46z" fill={ink.mist} />
      <Circle cx={23} cy={33} r={8.5} fill={ink.navy} />
      <Circle cx={23} cy={33} r={3.5} fill={ink.silver} />
      <Circle cx={68} cy={33} r={8.5} fill={ink.navy} />
      <Circle cx={68} cy={33} r={3.5} fill={ink.silver} />
    </G>
  );
}

/** An opened envelope with something good in it. */
function Envelope({ at, children }: Placed & { children: ReactNode }) {
  return (
    <G transform={at}>
      <Path d="M0 44L56 4l56 40v50H0z" fill={ink.deepBlue} />
      {children}
      <Path d="M0 44l56 32l56-32v44a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8z" fill={ink.blue} />
      <Path d="M2 92l46-34M110 92L64 58" stroke={ink.deepBlue} strokeWidth={1.5} opacity={0.5} />
    </G>
  );
}

function Bars({ at, color = ink.blue }: Placed & { color?: string }) {
  return (
    <G transform={at}>
      {[26, 42, 36, 62, 84].map((height, bar) => (
        <Rect
          key={height}
          x={bar * 21}
          y={90 - height}
          width={14}
          height={height}
          rx={4}
          fill={bar === 4 ? ink.amber : color}
        />
      ))}
    </G>
  );
}

export const applyForLoan = advert(
  {
    from: ink.cream,
    to: ink.yellow,
    title: ['Bring your', 'plans home'],
    text: 'A loan to fit your life.',
    action: 'Apply now',
  },
  () => (
    <G>
      <House at="translate(182 50)" />
      <Car at="translate(212 118)" />
    </G>
  ),
);

export const loan = advert(
  {
    from: ink.white,
    to: ink.paleSky,
    title: ['A loan offer,', 'just for you'],
    text: 'Ready when you are.',
    action: 'View offer',
  },
  () => (
    <G>
      <Envelope at="translate(180 50)">
        <Rect x={18} y={12} width={76} height={60} rx={6} fill={ink.white} />
        <Circle cx={56} cy={36} r={15} fill={ink.green} />
        <Caption text="$" x={56} y={43} size={20} color={ink.white} weight="700" anchor="middle" />
      </Envelope>
    </G>
  ),
);

export const creditCard = advert(
  {
    from: ink.cream,
    to: ink.amber,
    title: ['Your new card', 'is waiting'],
    text: 'An offer made for you.',
    action: 'View offer',
  },
  () => (
    <G>
      <Envelope at="translate(184 56)">
        <BankCard at="translate(12 -14) scale(0.55)">
          <Mark at="translate(12 8) scale(0.5)" letters={ink.white} peak={ink.white} />
        </BankCard>
      </Envelope>
    </G>
  ),
);

export const mobileAppOpenNewCreditCard = advert(
  {
    from: ink.white,
    to: ink.paleSky,
    title: ['Find the card', 'that fits you'],
    text: 'Apply online in minutes.',
    action: 'Apply now',
  },
  () => (
    <G>
      <BankCard
        at="translate(196 36) rotate(14) scale(0.66)"
        from={ink.amber}
        to={ink.orange}
        chip="none"
      />
      <BankCard at="translate(178 66) rotate(-6) scale(0.72)">
        <Mark at="translate(12 8) scale(0.5)" letters={ink.white} peak={ink.white} />
        <HiddenDigits at="translate(16 78)" />
      </BankCard>
    </G>
  ),
);

export const createInvestment = advert(
  {
    from: ink.white,
    to: ink.paleSky,
    title: ['Own a share of', 'what’s next'],
    text: 'New share offers, on Primo.',
    action: 'Explore',
  },
  () => (
    <G>
      <Bars at="translate(188 62)" />
      <Path
        d="M190 110l24-22l22 10l40-44M262 54h15v15"
        fill="none"
        stroke={ink.navy}
        strokeWidth={4.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  ),
);

export const primo = advert(
  {
    from: ink.cream,
    to: ink.yellow,
    title: ['Be there from', 'day one'],
    text: 'Your gateway to IPOs.',
    action: 'Visit Primo',
  },
  () => (
    <G>
      <Circle cx={238} cy={96} r={50} fill={ink.navy} />
      <Lettering text="primo" x={205} y={102} size={12} color={ink.white} />
      <SignDisc name="trend" x={278} y={58} radius={19} color={ink.blue} />
    </G>
  ),
);

export const capitalMarketsAppSmall = advert(
  {
    from: ink.cream,
    to: ink.amber,
    title: ['Invest from', 'anywhere'],
    text: 'Meet the Kesmer app.',
    action: 'Get the app',
  },
  () => (
    <G>
      <Phone at="translate(196 26) rotate(6) scale(0.78)" screen={ink.navy}>
        <Lettering text="kesmer" x={13} y={38} size={8} color={ink.white} />
        <Path
          d="M10 108l16-18l14 8l16-26l12 8l10-18"
          fill="none"
          stroke={ink.green}
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Rect x={10} y={126} width={68} height={7} rx={3.5} fill={ink.blue} />
        <Rect x={10} y={141} width={44} height={7} rx={3.5} fill={ink.blue} />
      </Phone>
    </G>
  ),
);

export const tavix = advert(
  {
    from: ink.white,
    to: ink.paleSky,
    title: ['Leave your', 'wallet at home'],
    text: 'Tap to pay with Tavix.',
    action: 'Get the app',
  },
  () => (
    <G>
      <Phone at="translate(186 34) rotate(-8) scale(0.74)" screen={ink.blue}>
        <Lettering text="tavix" x={18} y={40} size={10} color={ink.white} />
        <BankCard at="translate(7 58) scale(0.46)" from={ink.amber} to={ink.orange} chip="none" />
        <Sign name="tick" x={44} y={138} size={34} color={ink.white} weight={2.6} />
      </Phone>
      <Path
        d="M274 78c8 9 8 25 0 34M285 69c13 15 13 37 0 52"
        fill="none"
        stroke={ink.navy}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </G>
  ),
);

export const orlune = advert(
  {
    from: ink.blue,
    to: ink.navy,
    color: ink.white,
    title: ['Points that', 'take you places'],
    text: 'Earn more with Orlune.',
    action: 'Get the app',
  },
  () => (
    <G>
      <Circle cx={236} cy={92} r={47} fill={ink.yellow} />
      <Circle cx={236} cy={92} r={39} fill="none" stroke={ink.amber} strokeWidth={4} />
      <Lettering text="orlune" x={203} y={98} size={11} color={ink.navy} />
      {[
        [188, 44, 7],
        [284, 54, 9],
        [276, 142, 6],
      ].map(([x = 0, y = 0, size = 0]) => (
        <Path
          key={x}
          d={`M${x} ${y - size}q0 ${size} ${size} ${size}q${-size} 0 ${-size} ${size}q0 ${-size} ${-size} ${-size}q${size} 0 ${size} ${-size}z`}
          fill={ink.white}
        />
      ))}
    </G>
  ),
);
