import type { IconComponent, ImageComponent } from '@/assets/images/ImageComponent';
import { iconSize } from '@/shared/theme/theme';

/** The same icon at a size that leaves a half-wide button room for its name. */
export const smallIcon =
  (Icon: IconComponent): ImageComponent =>
  props => <Icon {...props} width={iconSize.small} height={iconSize.small} />;
