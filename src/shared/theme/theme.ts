import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { platformOS } from '@/platform/platformOS';
import { getHeightPercentage, getRadius, getWidthPercentage } from './layout';
import { palette } from './palette';

export const color = {
  dark: palette.blue['002a53'],
  light: palette.white.ffffff,
  special: {
    blue: palette.blue['00baf5'],
    darkBlue: palette.blue['015da0'],
    frenchBlue: palette.frenchBlue,
    red: palette.red,
    lightRed: palette.lightRed,
    yellow: palette.yellow.ffdb18,
    darkYellow: '#FFC727',
    green: palette.green,
    darkGreen: palette.darkGreen,
    orange: palette.orange,
    darkOrange: palette.darkOrange,
    darkGrey: palette.grey['9ba4b2'],
    lightGrey: palette.grey.e7edf1,
    disabledGrey: palette.grey.d2d7db,
  },
  // The gradient's darkest blue: on its light middle a title or a tab couldn't be read.
  header: palette.blue['015da0'],
  gradient: { start: '#0294cd', end: palette.blue['015da0'] },
} as const;

const FORM_FIELD_HEIGHT = 40;
/** Between a screen's edges and its cards, fields and buttons. */
export const PAGE_MARGIN = 15;
export const CARD_GAP = 15;
export const CARD_BORDER_RADIUS = 10;
export const BUTTON_BORDER_RADIUS = 10;
export const BUTTON_BORDER_WIDTH = 1.2;
export const BUTTON_HEIGHT = 55;
export const BUTTON_MARGIN = 15;
export const MESSAGE_BUBBLE_BORDER_RADIUS = 10;
export const SUBMIT_BUTTON_HEIGHT = 55;
export const SUBMIT_BUTTON_MARGIN = 25;
export const ACTIVE_OPACITY = 0.8;
export const DROPDOWN_MAX_HEIGHT = 300;
/** Up to this system text size a screen keeps its shape. */
export const LARGE_TEXT_SCALE = 1.3;
/** Any larger, a bar across the screen would break its words or cover half of a small phone. */
export const BAR_TEXT_SCALE = 1.5;
export const HITSLOP = { top: 15, bottom: 15, left: 15, right: 15 };

export const iconSize = { small: 24, medium: 32, large: 40 };
export const iconStyle = { width: 32, height: 32, resizeMode: 'contain' } satisfies ImageStyle;
export const triangle = { width: 50, height: 25 };

export const spacing = {
  xlarge: getHeightPercentage(20),
  large: getHeightPercentage(15),
  medium: getHeightPercentage(10),
  small: getHeightPercentage(5),
  xsmall: getHeightPercentage(2),
};

type Weight = NonNullable<TextStyle['fontWeight']>;

/** One text style in each of its colours. */
function inColors(fontSize: number, lineHeight: number, fontWeight?: Weight) {
  const style = { fontSize, lineHeight, ...(fontWeight && { fontWeight }) };
  return {
    dark: { ...style, color: color.dark },
    light: { ...style, color: color.light },
    // Dark enough to be read on white and on the screens' own ground.
    grey: { ...style, color: palette.grey['616161'] },
  } satisfies Record<string, TextStyle>;
}

const bodyTertiary = inColors(12, 17, 'normal');
const subtitle = inColors(20, 25, 'normal');
const buttonText = inColors(14, 19, 'normal');

export const text = {
  title: {
    primary: inColors(32, 37, 'normal'),
    secondary: inColors(28, 30),
    tertiary: inColors(20, 25, 'bold'),
    /** Small enough for the longest one to stand between two controls on a small phone. */
    scene: inColors(17, 21, '500'),
  },
  subtitle: { dark: subtitle.dark, light: subtitle.light },
  body: {
    primary: inColors(16, 21, 'normal'),
    secondary: inColors(14, 19, 'normal'),
    tertiary: {
      ...bodyTertiary,
      special: {
        // The darker blue: words in the lighter one can't be read on white.
        blue: { ...bodyTertiary.dark, fontWeight: 'bold', color: color.special.darkBlue },
        yellow: { ...bodyTertiary.dark, fontWeight: 'bold', color: color.special.yellow },
      },
    },
  },
  button: { enabled: buttonText.dark, disabled: buttonText.light },
  caption: { primary: inColors(10, 13, 'normal'), secondary: inColors(8, 13, 'normal') },
  decoration: {
    bold: { fontWeight: 'bold' },
    italic: { fontStyle: 'italic' },
    underline: { textDecorationLine: 'underline' },
  },
} as const;

/** Digits of one width, so that sums under each other can be compared. */
export const figures: TextStyle = { fontVariant: ['tabular-nums'] };

/** A label and its value at the ends of a line; a value that doesn't fit beside it goes below, whole. */
export const splitRow = {
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
  },
  label: { flexShrink: 1, minWidth: 0 },
  // It doesn't shrink: a phone never moves a line's only growing and shrinking child to the next.
  value: { flexGrow: 1, maxWidth: '100%', textAlign: 'right' },
} as const;

export const container: ViewStyle = { flex: 1, backgroundColor: palette.white.eef2f4 };

/** The ruled-off end of a screen, where its buttons stand. */
export const pageFoot = {
  marginHorizontal: PAGE_MARGIN,
  borderTopWidth: 1,
  borderColor: palette.grey.e0e0e0,
} satisfies ViewStyle;

export const headerBackground: ViewStyle = { height: getHeightPercentage(100) };

const headerTextDefault: TextStyle = {
  ...text.subtitle.light,
  lineHeight: getHeightPercentage(44),
  marginTop: '10%',
  marginLeft: getWidthPercentage(15),
};

export const headerText = {
  default: headerTextDefault,
  // Starts beside the back button.
  withBackButton: { ...headerTextDefault, marginLeft: getWidthPercentage(60) },
};

const selectedFrame = {
  borderColor: color.special.yellow,
  backgroundColor: palette.yellow.fffbe8,
} satisfies ViewStyle;

const curvedField = {
  borderRadius: getRadius(FORM_FIELD_HEIGHT),
  borderWidth: BUTTON_BORDER_WIDTH,
  borderColor: 'transparent',
  backgroundColor: color.light,
} satisfies ViewStyle;

const fieldLineHeight = { lineHeight: getHeightPercentage(17) };

export const formField = {
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: getHeightPercentage(FORM_FIELD_HEIGHT),
    paddingHorizontal: getWidthPercentage(15),
  },
  /** From one field to the next. A hint or a message stands within this room. */
  container: { paddingBottom: 26 },
  shape: {
    curved: curvedField,
    roundedSquare: { ...curvedField, borderRadius: 10 },
  },
  selected: { borderWidth: BUTTON_BORDER_WIDTH, ...selectedFrame },
  text: {
    default: { ...text.body.secondary.dark, ...fieldLineHeight },
    placeholder: { ...text.body.secondary.grey, ...fieldLineHeight },
  },
  /** Without a line height, which would move the text off the middle of its line on iOS. */
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    // The frame around it shows that it has the focus; a browser leaves out its own ring only so.
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: text.body.secondary.dark.fontSize,
    color: color.dark,
  },
  focused: { borderColor: color.special.darkBlue },
  informationIcon: { width: 24, height: 24, marginLeft: getWidthPercentage(7) },
} as const;

const shadows = {
  ios: '0 0 10px rgba(48, 48, 48, 0.15)',
  android: '0 3px 7px rgba(0, 0, 0, 0.22)',
};

/** Each phone's own kind of shadow. It lifts nothing above its neighbours, as an elevation would. */
export const shadow: ViewStyle = { boxShadow: shadows[platformOS] };

const whiteGround = { backgroundColor: color.light, borderColor: color.light, padding: 15 };
const flatCard = { ...whiteGround, borderRadius: CARD_BORDER_RADIUS };

export const card = {
  /** The whole white card, lying on its page or lifted from it by a shadow. */
  flat: flatCard,
  raised: { ...flatCard, ...shadow },
  content: { alignItems: 'center' },
  shape: {
    curved: { borderRadius: getRadius(40) },
    roundedSquare: { borderRadius: CARD_BORDER_RADIUS },
  },
  default: whiteGround,
  selected: { borderWidth: 1, ...selectedFrame },
  shadow,
  text: {
    primary: { ...text.body.primary.dark, ...text.decoration.bold },
    secondary: text.body.primary.dark,
    tertiary: text.body.secondary.dark,
  },
} as const;

const tabLabel = {
  ...text.body.secondary.light,
  ...text.decoration.bold,
  textAlign: 'center',
  paddingVertical: 15,
} satisfies TextStyle;

export const tabs = {
  container: { flex: 1 },
  indicator: { backgroundColor: color.special.yellow, padding: getHeightPercentage(2) },
  selectedLabel: { ...tabLabel, color: color.special.yellow },
  unselectedLabel: tabLabel,
} as const;

export const separator: ViewStyle = { height: 1, width: '100%', backgroundColor: color.light };
