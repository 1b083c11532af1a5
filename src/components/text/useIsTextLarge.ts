import { useTextScale } from '@/platform/display/useTextScale';
import { LARGE_TEXT_SCALE } from '@/shared/theme/theme';

/** Whether the system's text is so large that what stands side by side has to be stacked. */
export const useIsTextLarge = (): boolean => useTextScale() > LARGE_TEXT_SCALE;
