/*
 * Draws a full card that acts as a button, with optional icons and an optional separate control at
 * its right. The outer `View` carries the card's shape, colour and width, and the `Pressable`
 * inside it carries the label and icons. `rightComponent` is a sibling of the `Pressable`, so a
 * press on it doesn't reach `onPress`. The colours come from `looks`, and presses pass through
 * `useSinglePress`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { platformOS } from '@/platform/platformOS';
import { getHeightPercentage, getWidthPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { ACTIVE_OPACITY, CARD_GAP, card, color, iconStyle, text } from '@/shared/theme/theme';
import { useIsTextLarge } from '../text/useIsTextLarge';
import { Pressable } from './Pressable';
import { type PressHandler, useSinglePress } from './useSinglePress';

type Props = {
  readonly buttonText: string;
  /**
   * Handed to the `Pressable` as it is, so the hint describes the main button and not
   * `rightComponent`.
   */
  readonly accessibilityHint?: string;
  /** Given, it folds and unfolds what stands below it. */
  readonly isExpanded?: boolean | undefined;
  readonly onPress?: PressHandler | undefined;
  /** Else it is white. */
  readonly backgroundColor?: 'blue';
  readonly size?: 'MEDIUM';
  /** A percentage of its parent's width. */
  readonly width?: number;
  readonly leftIcon?: ImageComponent;
  /**
   * Left out when `rightComponent` is given, as both would claim the right end.
   */
  readonly rightIcon?: ImageComponent;
  /** Stands beside the button, not in it, so that it can be a control of its own. */
  readonly rightComponent?: ReactNode;
  /**
   * Has an effect only together with a `rightIcon` that is shown, and not with large text.
   */
  readonly rightSeparator?: boolean;
  readonly textStyle?: StyleProp<TextStyle>;
};

const bankBlue = palette.blue['0078c2'];

/**
 * `ink` names a text style in `text.body.primary`, not a colour. The blue look keeps its ground
 * when pressed, so there only the opacity tells of the press; the white one changes both.
 */
const looks = {
  white: { ground: color.light, pressedGround: palette.yellow.fffbe8, ink: 'dark' },
  blue: { ground: bankBlue, pressedGround: bankBlue, ink: 'light' },
} as const;

/** A button in the shape of a card. */
export function CardButton({
  buttonText,
  accessibilityHint,
  isExpanded,
  onPress,
  backgroundColor,
  size,
  width,
  leftIcon: LeftIcon,
  rightIcon: RightIcon,
  rightComponent,
  rightSeparator = false,
  textStyle,
}: Props) {
  const press = useSinglePress(onPress);
  // Large words need the separator's room.
  const isTextLarge = useIsTextLarge();
  // The default is applied here, so an owner that wants white simply gives no `backgroundColor`.
  const look = looks[backgroundColor ?? 'white'];

  // A `width` of 48 becomes '48%', and without one the card takes its container's layout.
  // `isExpanded` is compared with `undefined` when setting `once`, because false is a real state:
  // a folded section still counts as a toggle.
  return (
    <View
      style={[
        styles.card,
        platformOS === 'ios' && card.shadow,
        { backgroundColor: look.ground },
        width !== undefined && { width: `${width}%` },
      ]}
    >
      <Pressable
        role="button"
        aria-label={`${buttonText} BUTTON`}
        accessibilityHint={accessibilityHint}
        aria-expanded={isExpanded}
        once={isExpanded !== undefined}
        onPress={press}
        style={({ pressed }) => [
          styles.button,
          size === 'MEDIUM' && styles.medium,
          pressed && { opacity: ACTIVE_OPACITY, backgroundColor: look.pressedGround },
        ]}
      >
        {LeftIcon && <LeftIcon {...icon} style={styles.leftIcon} />}
        <Text style={[text.body.primary[look.ink], styles.text, textStyle]}>
          {buttonText.toUpperCase()}
        </Text>
        {RightIcon && !rightComponent && (
          <View style={styles.right}>
            {rightSeparator && !isTextLarge && <View style={styles.separator} />}
            <RightIcon {...icon} />
          </View>
        )}
      </Pressable>
      {rightComponent && <View style={styles.beside}>{rightComponent}</View>}
    </View>
  );
}

const icon = { width: iconStyle.width, height: iconStyle.height };

/**
 * The card wraps, so `beside` drops to a second line when the button leaves it too little room,
 * and its automatic left margin keeps it at the right end there as well. The button has the card's
 * rounded shape too, so its pressed ground doesn't show square corners.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginBottom: CARD_GAP,
    ...card.shape.roundedSquare,
  },
  button: {
    flexGrow: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 17,
    paddingRight: 15,
    ...card.shape.roundedSquare,
  },
  medium: { paddingVertical: 15 },
  beside: { justifyContent: 'center', marginLeft: 'auto', paddingVertical: 10, paddingRight: 15 },
  leftIcon: { marginRight: getWidthPercentage(8) },
  // If it grew, a phone would give the button the whole line and move what is beside it below.
  text: { flexShrink: 1, minWidth: 0, ...text.decoration.bold },
  right: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  separator: {
    width: 2,
    height: getHeightPercentage(20),
    marginHorizontal: 20,
    backgroundColor: palette.grey.eee,
  },
});
