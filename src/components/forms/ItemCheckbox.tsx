import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import type { ImageComponent } from '../../assets/images/ImageComponent';
import { accessibilityHints } from '../../shared/accessibilityHints';
import { iconStyle } from '../../shared/theme';

type Props = {
  readonly isChecked: boolean;
  readonly valueChanger: (isChecked: boolean) => void;
  readonly checkedIcon: ImageComponent;
  readonly unCheckedIcon: ImageComponent;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly onPressIn?: () => void;
};

/** The eye beside a password. */
export function ItemCheckbox({
  isChecked,
  valueChanger,
  checkedIcon,
  unCheckedIcon,
  containerStyle,
  onPressIn,
}: Props) {
  const Icon = isChecked ? checkedIcon : unCheckedIcon;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`Show password icon is currently ${isChecked ? 'enabled' : 'disabled'}`}
      accessibilityHint={accessibilityHints.SHOW_PASSWORD}
      hitSlop={20}
      onPressIn={onPressIn}
      onPress={() => valueChanger(!isChecked)}
      style={containerStyle}
    >
      <Icon width={iconStyle.width} height={iconStyle.height} />
    </Pressable>
  );
}
