import { palette } from '@/shared/theme/palette';

/** The colours that pictures are drawn with: the bank's palette, and tints that only drawings need. */
export const ink = {
  navy: palette.blue['002a53'],
  deepBlue: palette.blue['00478B'],
  darkBlue: palette.blue['015da0'],
  blue: palette.blue['0078c2'],
  sky: palette.blue['00baf5'],
  paleSky: '#bfe6f9',
  mist: '#e3f3fc',
  white: palette.white.ffffff,
  lightGrey: palette.grey.e7edf1,
  silver: palette.grey.d2d7db,
  grey: palette.grey['9ba4b2'],
  yellow: palette.yellow.ffdb18,
  amber: '#ffc727',
  gold: '#e5a800',
  cream: '#fff4bf',
  orange: palette.orange,
  red: palette.red,
  green: palette.green,
  darkGreen: palette.darkGreen,
  skin: '#9a6243',
  deepSkin: '#6f4430',
  hair: '#2a1a14',
} as const;
