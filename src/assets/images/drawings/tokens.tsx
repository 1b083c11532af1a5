import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { background, drawing } from '../drawing';
import { ink } from '../ink';
import { Caption } from './parts/Caption';
import { Fade } from './parts/Fade';
import { Phone } from './parts/Phone';
import type { Placed } from './parts/Placed';
import { SignDisc } from './parts/Sign';
import { Backdrop, Ground, Stage } from './parts/Stage';

/** The device on a key ring that shows a code, on a field of 170 by 64; `children` are on its face. */
function HardToken({ children }: { children: ReactNode }) {
  return (
    <G>
      <Circle cx={152} cy={24} r={17} fill="none" stroke={ink.grey} strokeWidth={3.5} />
      <Path
        d="M30 2h86c20 0 32 12 32 30s-12 30-32 30H30C12 62 2 50 2 32S12 2 30 2z"
        fill={ink.silver}
      />
      <Path
        d="M30 2h86c20 0 32 12 32 26s-12 28-32 28H30C12 56 2 46 2 30S12 2 30 2z"
        fill={ink.lightGrey}
      />
      <Circle cx={133} cy={30} r={7} fill={ink.white} stroke={ink.grey} strokeWidth={2.5} />
      {children}
    </G>
  );
}

function CodeWindow() {
  return (
    <G>
      <Rect x={22} y={15} width={78} height={28} rx={5} fill={ink.navy} />
      <Caption
        text="482 915"
        x={61}
        y={35}
        size={16}
        color={ink.paleSky}
        weight="700"
        anchor="middle"
      />
    </G>
  );
}

function SerialNumber() {
  return (
    <G>
      <Rect
        x={20}
        y={13}
        width={88}
        height={32}
        rx={5}
        fill={ink.white}
        stroke={ink.amber}
        strokeWidth={2.5}
      />
      <Caption text="S/N" x={28} y={24} size={7} color={ink.darkBlue} />
      <Caption text="000142857" x={64} y={38} size={13} weight="700" anchor="middle" />
    </G>
  );
}

/** The token app's sign, a shield on a blue tile of 64 by 64. */
function TokenTile({ at }: Placed) {
  return (
    <G transform={at}>
      <Fade from={ink.sky} to={ink.deepBlue}>
        {fill => <Rect width={64} height={64} rx={15} fill={fill} />}
      </Fade>
      <Path d="M32 11l18 6v13c0 12-8 19-18 23c-10-4-18-11-18-23V17z" fill={ink.white} />
      <Circle cx={32} cy={28} r={5.5} fill={ink.navy} />
      <Path d="M29.5 30h5l2 11h-9z" fill={ink.navy} />
    </G>
  );
}

export const hardTokenBack = drawing(176, 70, () => (
  <G transform="translate(2 3)">
    <HardToken>
      <SerialNumber />
    </HardToken>
  </G>
));

export const rsaTokenBackWithSerialNumber = drawing(250, 150, () => (
  <G>
    <Path
      d="M92 62v-28h38"
      fill="none"
      stroke={ink.blue}
      strokeWidth={2}
      strokeDasharray="1 5"
      strokeLinecap="round"
    />
    <Rect x={128} y={18} width={104} height={30} rx={15} fill={ink.blue} />
    <Caption
      text="Serial number"
      x={180}
      y={37}
      size={12}
      color={ink.white}
      weight="600"
      anchor="middle"
    />
    <G transform="translate(16 58) scale(1.2)">
      <HardToken>
        <SerialNumber />
      </HardToken>
    </G>
  </G>
));

/** Small enough for a dialog's badge: the device hangs upright from its ring. */
export const rsaHardTokenWhite = drawing(64, 64, () => (
  <G>
    <Circle cx={32} cy={9} r={6.5} fill="none" stroke={ink.grey} strokeWidth={2.5} />
    <Path d="M18 28a14 14 0 0 1 28 0v20a14 14 0 0 1-28 0z" fill={ink.blue} />
    <Circle cx={32} cy={20} r={3} fill={ink.white} />
    <Rect x={22} y={28} width={20} height={12} rx={3} fill={ink.white} />
    <Path
      d="M26 34h.01M30 34h.01M34 34h.01M38 34h.01"
      stroke={ink.navy}
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Circle cx={32} cy={50} r={4} fill={ink.yellow} />
  </G>
));

export const rsaTokenWhite = drawing(64, 64, () => <TokenTile at="translate(4 4) scale(0.875)" />);

export const rsaTokenSwitch = drawing(300, 170, () => (
  <G>
    <Backdrop x={150} y={90} radius={78} />
    <Ground x={150} y={160} width={240} />
    <Phone at="translate(40 24) scale(0.68)">
      <TokenTile at="translate(12 36)" />
      <Caption text="482 915" x={44} y={134} size={16} weight="700" anchor="middle" />
    </Phone>
    <SignDisc name="swap" x={146} y={90} radius={22} color={ink.amber} signColor={ink.navy} />
    <G transform="translate(182 64) scale(0.62)">
      <HardToken>
        <CodeWindow />
      </HardToken>
    </G>
  </G>
));

export const rsaVideoImagePreview = background(160, 120, () => (
  <G>
    <Fade from={ink.sky} to={ink.navy}>
      {fill => <Rect width={160} height={120} fill={fill} />}
    </Fade>
    <Phone at="translate(18 22) rotate(-8) scale(0.5)">
      <TokenTile at="translate(12 44)" />
    </Phone>
    <G transform="translate(76 62) rotate(12) scale(0.46)">
      <HardToken>
        <CodeWindow />
      </HardToken>
    </G>
  </G>
));

export const rsaSecureIDAppIcon = drawing(360, 260, () => (
  <Stage>
    <Phone at="translate(130 40)">
      <TokenTile at="translate(12 34)" />
      <Caption text="482 915" x={44} y={128} size={17} weight="700" anchor="middle" />
      <Rect x={12} y={142} width={64} height={6} rx={3} fill={ink.lightGrey} />
      <Rect x={12} y={142} width={42} height={6} rx={3} fill={ink.sky} />
    </Phone>
    <SignDisc name="lock" x={236} y={86} radius={26} color={ink.amber} signColor={ink.navy} />
  </Stage>
));

export const rsaHardTokenIcon = drawing(360, 260, () => (
  <G>
    <Backdrop x={180} y={130} radius={115} />
    <G transform="translate(66 92) rotate(-8) scale(1.4)">
      <HardToken>
        <CodeWindow />
      </HardToken>
    </G>
    <SignDisc name="lock" x={112} y={194} radius={26} color={ink.amber} signColor={ink.navy} />
  </G>
));
