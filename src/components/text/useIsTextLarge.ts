import { useDimensions } from '@/platform/display/dimensions';
import { useTextScale } from '@/platform/display/useTextScale';

/** At this width, with text of the usual size, long names begin to break within a word. */
const narrow = 320;

/** Whether the text is so large for the screen that what stands side by side has to be stacked. */
export const useIsTextLarge = (): boolean => useDimensions().width / useTextScale() <= narrow;
