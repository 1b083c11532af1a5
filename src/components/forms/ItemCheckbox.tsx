/*
 * Draws one of two icons in a pressable and reports the opposite state when pressed; the state
 * itself stays with the owner.
 */
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { iconStyle } from '@/shared/theme/theme';
import { Pressable } from '../buttons/Pressable';

/**
 * `TextEntry` needs these two to follow the focus: the pointer goes down before the press, and the
 * blur tells that the focus has left.
 */
type Props = Pick<PressableProps, 'onBlur' | 'onPointerDown'> & {
  readonly isChecked: boolean;
  /**
   * Gets the wanted state, not the current one. The icon changes once the owner hands the new
   * value back as `isChecked`.
   */
  readonly valueChanger: (isChecked: boolean) => void;
  readonly checkedIcon: ImageComponent;
  readonly unCheckedIcon: ImageComponent;
  readonly containerStyle?: StyleProp<ViewStyle>;
};

/** The eye beside a password. */
export function ItemCheckbox({
  isChecked,
  valueChanger,
  checkedIcon,
  unCheckedIcon,
  containerStyle,
  ...handlers
}: Props) {
  const Icon = isChecked ? checkedIcon : unCheckedIcon;
  return (
    <Pressable
      {...handlers}
      role="button"
      accessibilityLabel={`Show password icon is currently ${isChecked ? 'enabled' : 'disabled'}`}
      accessibilityHint={accessibilityHints.SHOW_PASSWORD}
      hitSlop={20}
      onPress={() => valueChanger(!isChecked)}
      style={containerStyle}
    >
      <Icon width={iconStyle.width} height={iconStyle.height} />
    </Pressable>
  );
}
