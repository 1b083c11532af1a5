import { Circle, G, Rect } from 'react-native-svg';
import { drawing } from '../drawing';
import { ink } from '../ink';
import { Fade } from './parts/Fade';
import { Lettering } from './parts/Lettering';
import { Mark } from './parts/Mark';

export const zavLogo = drawing(85, 40, () => <Mark />);

/** For dark backgrounds, with the bank's name. */
export const zavLogoWhite = drawing(150, 40, () => (
  <G>
    <Mark letters={ink.white} peak={ink.white} />
    <Rect x={92} y={4} width={1} height={32} fill={ink.white} opacity={0.5} />
    <Lettering text="zavora" x={99} y={18} size={6} color={ink.white} />
    <Lettering text="bank" x={99} y={35} size={6} color={ink.white} />
  </G>
));

/** The mark on a round blue field, as the bank signs its messages. */
export const zavLogoReverse = drawing(48, 48, () => (
  <G>
    <Fade from={ink.blue} to={ink.navy}>
      {fill => <Circle cx={24} cy={24} r={24} fill={fill} />}
    </Fade>
    <Mark at="translate(6.2 15.6) scale(0.42)" letters={ink.white} peak={ink.white} />
  </G>
));

export const creditCardVisa = drawing(25, 10, () => (
  <Lettering text="visa" x={0.5} y={9.1} size={5.5} color={ink.darkBlue} weight={3} />
));

export const creditCardVantex = drawing(44, 10, () => (
  <Lettering text="vantex" x={0.5} y={9.1} size={5.5} color={ink.navy} weight={3} />
));

export const creditCardMastercard = drawing(23, 18, () => (
  <G>
    <Rect
      x={0.75}
      y={1.75}
      width={21.5}
      height={14.5}
      rx={3.5}
      fill="none"
      stroke={ink.navy}
      strokeWidth={1.5}
    />
    <Lettering text="mc" x={4} y={11.8} size={5} color={ink.navy} weight={3} />
  </G>
));

export const lumioLogo = drawing(120, 48, () => (
  <Lettering text="lumio" x={6} y={38} size={20} color={ink.white} weight={2.4} />
));
