import {
  type DimensionValue,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type ViewStyle,
} from 'react-native';
import {
  BUTTON_BORDER_RADIUS,
  BUTTON_BORDER_WIDTH,
  color,
  HITSLOP,
  text,
} from '@/shared/theme/theme';
import { useIsTextLarge } from '../text/useIsTextLarge';
import { Touchable } from './Touchable';

type Props = Pick<PressableProps, 'aria-label' | 'testID' | 'hitSlop'> & {
  readonly labelText: string;
  readonly onPress?: (() => void) | undefined;
  /** Given, the pill is one of several to choose from. */
  readonly isSelected?: boolean;
  readonly isSolid?: boolean;
  /** Only the look: leave out `onPress` as well. */
  readonly isDisabled?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly buttonStyle?: {
    readonly width?: DimensionValue;
    readonly height?: number;
    readonly buttonThemeColor?: string;
    readonly fontSize?: number;
    readonly textColor?: string;
  };
};

/** A small button that filters or chooses. */
export function PillButton({
  labelText,
  onPress,
  isSelected,
  isSolid = false,
  isDisabled = false,
  style,
  buttonStyle = {},
  ...touchable
}: Props) {
  const {
    width = '48%',
    height = 32,
    buttonThemeColor = color.special.darkBlue,
    fontSize,
    textColor,
  } = buttonStyle;
  const isTextLarge = useIsTextLarge();
  const isFilled = isSelected || isSolid;

  return (
    <Touchable
      role={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      aria-disabled={isDisabled}
      hitSlop={HITSLOP}
      {...touchable}
      onPress={onPress}
      activeOpacity={isSelected ? 0.8 : 0.6}
      style={[
        styles.pill,
        isTextLarge ? [styles.growing, { minWidth: width }] : { width },
        { minHeight: height, borderColor: buttonThemeColor },
        isFilled && { backgroundColor: buttonThemeColor },
        isDisabled && styles.disabled,
        style,
      ]}
    >
      <Text
        style={[
          styles.label,
          isFilled && text.decoration.bold,
          !isFilled && !isDisabled && { color: buttonThemeColor },
          fontSize !== undefined && { fontSize },
          textColor !== undefined && { color: textColor },
        ]}
      >
        {labelText}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 4,
    borderRadius: BUTTON_BORDER_RADIUS,
    borderWidth: BUTTON_BORDER_WIDTH,
  },
  growing: { flexGrow: 1, flexShrink: 1, maxWidth: '100%', paddingHorizontal: 10 },
  disabled: { borderColor: 'transparent', backgroundColor: color.special.disabledGrey },
  label: { ...text.body.tertiary.light, maxWidth: '100%', textAlign: 'center' },
});
