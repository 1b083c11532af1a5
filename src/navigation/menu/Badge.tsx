/*
 * Renders a single word in a bordered label. The caller's `style` comes second in the array and so
 * wins over the look set here, which is how MenuCell pins the label to its corner.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { getWidthPercentage } from '@/shared/theme/layout';
import {
  BUTTON_BORDER_RADIUS,
  BUTTON_BORDER_WIDTH,
  color,
  container,
  text,
} from '@/shared/theme/theme';

type Props = { readonly text: string; readonly style?: StyleProp<ViewStyle> };

/** A word that calls attention to what it stands on. */
export function Badge({ text: word, style }: Props) {
  // The prop `text` goes by `word` in here, because `text` is already the theme's set of text
  // styles.
  return (
    <View style={[styles.badge, style]}>
      <ShapeLabel style={text.caption.primary.dark}>{word}</ShapeLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: getWidthPercentage(5),
    borderRadius: BUTTON_BORDER_RADIUS,
    borderWidth: BUTTON_BORDER_WIDTH,
    borderColor: color.special.blue,
    backgroundColor: container.backgroundColor,
  },
});
