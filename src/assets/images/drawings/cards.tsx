import { Circle, G, Path, Rect } from 'react-native-svg';
import { drawing } from '../drawing';
import { ink } from '../ink';
import { BankCard, HiddenDigits } from './parts/BankCard';
import { Caption } from './parts/Caption';
import { Lettering } from './parts/Lettering';
import { Mark } from './parts/Mark';

export const visaDebitCard = drawing(160, 100, () => (
  <BankCard>
    <Mark at="translate(12 8) scale(0.44)" letters={ink.white} peak={ink.white} />
    <HiddenDigits at="translate(16 67)" />
    <Caption text="Debit" x={14} y={89} size={8} color={ink.white} />
    <Lettering text="visa" x={122} y={89} size={6.5} color={ink.white} weight={3} />
  </BankCard>
));

export const lumioCardPicture = drawing(160, 100, () => (
  <BankCard from={ink.amber} to={ink.orange} chip={ink.cream}>
    <Lettering text="lumio" x={13} y={23} size={9} color={ink.navy} weight={2.6} />
    <HiddenDigits at="translate(16 67)" color={ink.navy} />
    <Mark at="translate(118 78) scale(0.36)" peak={ink.navy} sun={ink.white} />
  </BankCard>
));

export const debitCardIcon = drawing(86, 54, () => (
  <BankCard at="translate(1 0.5) scale(0.525)">
    <Mark at="translate(12 8) scale(0.5)" letters={ink.white} peak={ink.white} />
    <Path
      d="M18 76h124"
      stroke={ink.white}
      strokeWidth={6}
      strokeLinecap="round"
      strokeDasharray="22 12"
    />
  </BankCard>
));

export const trnIdIcon = drawing(86, 54, () => (
  <G transform="translate(1 0.5)">
    <Rect width={84} height={53} rx={5.5} fill={ink.blue} />
    <Path d="M2 13h80v34.5a3.5 3.5 0 0 1-3.5 3.5h-73A3.5 3.5 0 0 1 2 47.5z" fill={ink.white} />
    <Circle cx={21} cy={28} r={6} fill={ink.navy} />
    <Path d="M9.5 46c0-7 5-10.5 11.5-10.5S32.5 39 32.5 46z" fill={ink.navy} />
    <Rect x={42} y={21} width={32} height={5} rx={2.5} fill={ink.amber} />
    <Rect x={42} y={31} width={32} height={3.5} rx={1.75} fill={ink.silver} />
    <Rect x={42} y={39} width={22} height={3.5} rx={1.75} fill={ink.silver} />
  </G>
));
