import { Text } from 'react-native';
import type { TextDecoration } from '@/shared/constants';
import { text } from '@/shared/theme/theme';

/** Words that stand out within a text, whose style they otherwise share. */
export const decorateText = (words: string, decorations: readonly TextDecoration[]) => (
  <Text style={decorations.map(decoration => text.decoration[decoration])}>{words}</Text>
);
