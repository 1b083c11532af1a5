/*
 * Draws the information icon, bare or inside a button, depending on whether `onPress` is given.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { ACTIVE_OPACITY, formField, HITSLOP } from '@/shared/theme/theme';

type Props = {
  /** Without it the icon is a sign and no button. */
  readonly onPress?: () => void;
  /**
   * Takes the place of the blue icon, in the same style.
   */
  readonly image?: ImageComponent;
};

/** The little "i" beside a field's label. */
export function InfoIcon({ onPress, image: Icon = images.informationIconBlue }: Props) {
  // Returning before the `Pressable` keeps a mere sign from being announced as a button.
  if (!onPress) return <Icon style={formField.informationIcon} />;
  return (
    <Pressable
      role="button"
      aria-label="More information"
      testID={accessibilityLabels.transactionDetails.informationIcon}
      hitSlop={HITSLOP}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Icon style={formField.informationIcon} />
    </Pressable>
  );
}

/**
 * Applies only during a press; otherwise the style function gives `false`, which React Native
 * ignores.
 */
const styles = StyleSheet.create({ pressed: { opacity: ACTIVE_OPACITY } });
