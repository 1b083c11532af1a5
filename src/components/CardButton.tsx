import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { ImageComponent } from '../assets/images/ImageComponent';
import { platformOS } from '../platform/platformOS';
import { getHeightPercentage, getWidthPercentage } from '../shared/layout';
import { palette } from '../shared/palette';
import { ACTIVE_OPACITY, card, color, iconStyle, text } from '../shared/theme';
import { type PressHandler, useSinglePress } from './useSinglePress';

type Props = {
  readonly buttonText: string;
  readonly onPress?: PressHandler | undefined;
  /** "blue" is the bank's blue. */
  readonly backgroundColor?: string;
  readonly borderColor?: string;
  readonly borderWidth?: number;
  readonly size?: 'MEDIUM';
  /** A percentage of its parent's width. */
  readonly width?: number;
  readonly centerText?: boolean;
  readonly leftIcon?: ImageComponent;
  readonly rightIcon?: ImageComponent;
  readonly rightComponent?: ReactNode;
  readonly rightSeparator?: boolean;
  readonly textStyle?: StyleProp<TextStyle>;
};

const bankBlue = palette.blue['0078c2'];

/** A button in the shape of a card. */
export function CardButton({
  buttonText,
  onPress,
  backgroundColor,
  borderColor,
  borderWidth,
  size,
  width,
  centerText = false,
  leftIcon: LeftIcon,
  rightIcon: RightIcon,
  rightComponent,
  rightSeparator = false,
  textStyle,
}: Props) {
  const press = useSinglePress(onPress);
  const ground = backgroundColor?.toLowerCase() === 'blue' ? bankBlue : backgroundColor;
  const pressedGround = backgroundColor ? bankBlue : palette.yellow.fffbe8;

  return (
    <Pressable
      role="button"
      aria-label={`${buttonText} BUTTON`}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        platformOS === 'ios' && ground !== 'transparent' && card.shadow,
        { backgroundColor: ground || color.light, borderColor, borderWidth },
        size === 'MEDIUM' && styles.medium,
        width !== undefined && { width: `${width}%` },
        pressed && { opacity: ACTIVE_OPACITY, backgroundColor: pressedGround },
      ]}
    >
      <View style={[styles.left, centerText && styles.centred]}>
        {LeftIcon && <LeftIcon {...icon} style={styles.leftIcon} />}
        <Text
          numberOfLines={1}
          style={[text.body.primary[backgroundColor ? 'light' : 'dark'], styles.text, textStyle]}
        >
          {buttonText.toUpperCase()}
        </Text>
      </View>
      {rightComponent ??
        (RightIcon && (
          <View style={styles.right}>
            {rightSeparator && <View style={styles.separator} />}
            <RightIcon {...icon} />
          </View>
        ))}
    </Pressable>
  );
}

const icon = { width: iconStyle.width, height: iconStyle.height };

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 17,
    paddingRight: 15,
    marginBottom: 15,
    ...card.shape.roundedSquare,
  },
  medium: { paddingVertical: 15 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  centred: { justifyContent: 'center' },
  leftIcon: { marginRight: getWidthPercentage(8) },
  text: { flexShrink: 1, ...text.decoration.bold },
  right: { flexDirection: 'row', alignItems: 'center' },
  separator: {
    width: 2,
    height: getHeightPercentage(20),
    marginHorizontal: 20,
    backgroundColor: palette.grey.eee,
  },
});
