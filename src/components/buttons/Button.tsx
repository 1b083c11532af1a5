/*
 * Draws the app's standard button from a variant, a size and an optional width. The variant and
 * the disabled state pick the colours from `looks`, the size picks the padding from `sizes`, and
 * the caller's own styles are laid over both. Presses go through `useSinglePress`, so a handler
 * that returns a promise isn't started again while it is pending. Other `Pressable` props are
 * handed on unchanged.
 */
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import {
  ACTIVE_OPACITY,
  BUTTON_BORDER_RADIUS,
  BUTTON_BORDER_WIDTH,
  color,
  iconStyle,
  text as textStyles,
} from '@/shared/theme/theme';
import { useIsTextLarge } from '../text/useIsTextLarge';
import { Pressable, type PressableProps } from './Pressable';
import { type PressHandler, useSinglePress } from './useSinglePress';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'destructive';

/**
 * The omitted props are the ones the button defines itself: `onPress` gets another type, `style`
 * is split into `containerStyle` and `textStyle`, and the children are built from the text and
 * icons.
 */
type ButtonProps = Omit<PressableProps, 'onPress' | 'style' | 'children'> & {
  readonly text: string;
  /** For a text that holds a code, whose small letters must not turn into capitals. */
  readonly keepsCase?: boolean;
  readonly onPress?: PressHandler | undefined;
  readonly variant?: ButtonVariant | undefined;
  readonly size?: 'small' | 'medium' | 'large';
  /** Without a width the button takes the free space of its container; large text may widen it. */
  readonly width?: DimensionValue | undefined;
  readonly float?: 'top' | 'bottom' | undefined;
  readonly leftIcon?: ImageComponent | undefined;
  readonly rightIcon?: ImageComponent | undefined;
  /** Ignores presses without looking disabled. */
  readonly isLoading?: boolean;
  /**
   * Comes last in the box's style list, so it overrides the width, float, colours and padding set
   * before it.
   */
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
};

export function Button({
  text,
  keepsCase = false,
  onPress,
  variant = 'primary',
  size = 'medium',
  width,
  float,
  leftIcon: LeftIcon,
  rightIcon: RightIcon,
  disabled = false,
  isLoading = false,
  containerStyle,
  textStyle,
  ...touchable
}: ButtonProps) {
  const press = useSinglePress(onPress);
  const isTextLarge = useIsTextLarge();
  // `isLoading` is left out of this choice on purpose: it blocks presses further down but keeps
  // the enabled colours.
  const look = looks[variant][disabled ? 'disabled' : 'enabled'];

  // The order of the props matters. `touchable` is spread after the role and label, so a caller
  // may replace those, but before `disabled`, `onPress` and `style`, which it can't replace. A
  // `width` of '50%' is exactly half the container at normal text size; with large text it becomes
  // the minimum, and the button may grow to the full width.
  return (
    <Pressable
      role="button"
      aria-label={`${text} Button`}
      {...touchable}
      disabled={disabled || isLoading}
      onPress={press}
      style={[
        styles.box,
        width === undefined
          ? styles.stretched
          : isTextLarge
            ? [styles.growing, { minWidth: width }]
            : { width },
        { backgroundColor: look.fill, borderColor: look.border },
        float && styles[float],
        sizes[size],
        containerStyle,
      ]}
    >
      {({ pressed }) => (
        <View style={[styles.content, pressed && styles.pressed]}>
          {LeftIcon && <LeftIcon {...iconSize} style={styles.leftIcon} />}
          <Text style={[styles.label, { color: look.label }, textStyle]}>
            {keepsCase ? text : text.toUpperCase()}
          </Text>
          {RightIcon && <RightIcon {...iconSize} style={styles.rightIcon} />}
        </View>
      )}
    </Pressable>
  );
}

const { yellow, blue, darkBlue, red, darkGrey, disabledGrey } = color.special;

/**
 * A filled button still gets a border, in its own fill colour, so that it measures the same as an
 * outlined one.
 */
const filled = (fill: string, label: string) => ({ fill, border: fill, label });
const outlined = (line: string) => ({ fill: 'transparent', border: line, label: line });

/**
 * Each `ButtonVariant` needs an entry here with both states, as the component indexes it without a
 * fallback.
 */
const looks = {
  primary: { enabled: filled(yellow, color.dark), disabled: filled(disabledGrey, color.light) },
  secondary: { enabled: outlined(darkBlue), disabled: outlined(darkGrey) },
  tertiary: { enabled: filled(blue, color.dark), disabled: filled(disabledGrey, color.light) },
  destructive: { enabled: outlined(red), disabled: outlined(darkGrey) },
};

/**
 * Sizes set padding and no height, so the button grows with its label when the text is enlarged or
 * wraps.
 */
const sizes = StyleSheet.create({
  small: { paddingVertical: 5, paddingHorizontal: 12 },
  medium: { paddingVertical: 15, paddingHorizontal: 18 },
  large: { paddingVertical: 20, paddingHorizontal: 24 },
});

const iconSize = { width: iconStyle.width, height: iconStyle.height };

/**
 * `top` and `bottom` are looked up by the value of `float`, so their names must stay equal to its
 * options.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON_BORDER_RADIUS,
    borderWidth: BUTTON_BORDER_WIDTH,
  },
  stretched: { flex: 1 },
  growing: { flexShrink: 1, maxWidth: '100%' },
  bottom: { position: 'absolute', bottom: 25, alignSelf: 'center' },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: ACTIVE_OPACITY },
  // Taller than the label, but no reason for a taller button.
  leftIcon: { marginRight: 8, marginVertical: -7 },
  rightIcon: { marginLeft: 8, marginVertical: -7 },
  label: { ...textStyles.button.enabled, flexShrink: 1, fontWeight: '500', textAlign: 'center' },
});
