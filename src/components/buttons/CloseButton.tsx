/*
 * Draws a labelled cross that runs the given action, in a colour that suits the ground it stands
 * on.
 */
import { images } from '@/assets/images/images';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { HITSLOP, iconStyle } from '@/shared/theme/theme';
import { Touchable } from './Touchable';

type Props = {
  readonly action: () => void;
  /** "light" is the light cross, for dark grounds. */
  readonly theme?: 'light' | 'dark';
  readonly size?: 'small';
};

export function CloseButton({ action, theme = 'light', size }: Props) {
  const Cross = theme === 'light' ? images.cancelLight : images.closeDark;
  // One number serves as width and height, so the cross stays square; `HITSLOP` extends the area
  // that takes presses, which matters most at 13.
  const edge = size === 'small' ? 13 : iconStyle.width;
  return (
    <Touchable
      role="button"
      aria-label="Close"
      testID={accessibilityLabels.backButton.closeButton}
      hitSlop={HITSLOP}
      onPress={action}
    >
      <Cross width={edge} height={edge} />
    </Touchable>
  );
}
