import { useTextScale } from '@/platform/display/useTextScale';
import { SUBMIT_BUTTON_MARGIN } from '@/shared/theme/theme';
import { useIsTextLarge } from '../text/useIsTextLarge';

/** The buttons at a screen's foot and the room above and below them, of which a narrow screen has less. */
export function usePageFoot() {
  const isTextLarge = useIsTextLarge();
  // Only a large label makes a small button tall enough for a finger.
  const isLabelTall = useTextScale() > 1.5;
  return {
    size: isTextLarge && isLabelTall ? 'small' : 'medium',
    margin: isTextLarge ? 15 : SUBMIT_BUTTON_MARGIN,
  } as const;
}
