import { Text, type TextProps } from 'react-native';
import { LARGE_TEXT_SCALE } from '@/shared/theme/theme';

/** Words in a shape that can't grow (a badge, a tile, the header): they follow the text size only so far. */
export const ShapeLabel = (props: TextProps) => (
  <Text maxFontSizeMultiplier={LARGE_TEXT_SCALE} {...props} />
);
