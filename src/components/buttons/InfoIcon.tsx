import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { formField, HITSLOP } from '@/shared/theme/theme';
import { Touchable } from './Touchable';

type Props = {
  /** Without it the icon is a sign and no button. */
  readonly onPress?: () => void;
  readonly image?: ImageComponent;
};

/** The little "i" beside a field's label. */
export function InfoIcon({ onPress, image: Icon = images.informationIconBlue }: Props) {
  if (!onPress) return <Icon style={formField.informationIcon} />;
  return (
    <Touchable
      role="button"
      aria-label="More information"
      testID={accessibilityLabels.transactionDetails.informationIcon}
      hitSlop={HITSLOP}
      onPress={onPress}
    >
      <Icon style={formField.informationIcon} />
    </Touchable>
  );
}
