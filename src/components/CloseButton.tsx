import { Pressable, StyleSheet } from 'react-native';
import { images } from '@/assets/images/images';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { ACTIVE_OPACITY, HITSLOP, iconStyle } from '@/shared/theme/theme';

type Props = {
  readonly action: () => void;
  /** "light" is the light cross, for dark grounds. */
  readonly theme?: 'light' | 'dark';
  readonly size?: 'small';
};

export function CloseButton({ action, theme = 'light', size }: Props) {
  const Cross = theme === 'light' ? images.cancelLight : images.closeDark;
  const edge = size === 'small' ? 13 : iconStyle.width;
  return (
    <Pressable
      role="button"
      aria-label="Close"
      testID={accessibilityLabels.backButton.closeButton}
      hitSlop={HITSLOP}
      onPress={action}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Cross width={edge} height={edge} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: ACTIVE_OPACITY } });
