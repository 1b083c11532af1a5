import { SUBMIT_BUTTON_MARGIN } from '@/shared/theme/theme';
import { useIsTextLarge } from '../text/useIsTextLarge';

const roomy = { size: 'medium', margin: SUBMIT_BUTTON_MARGIN } as const;
const tight = { size: 'small', margin: 15 } as const;

/** The buttons at a screen's foot and the room above and below them. Large text needs that room itself. */
export const usePageFoot = () => (useIsTextLarge() ? tight : roomy);
