import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getWidthPercentage } from '../shared/layout';
import { BUTTON_BORDER_RADIUS, BUTTON_BORDER_WIDTH, color, container, text } from '../shared/theme';

type Props = { readonly text: string; readonly style?: StyleProp<ViewStyle> };

/** A word that calls attention to what it stands on. */
export function Badge({ text: word, style }: Props) {
  return (
    <View style={[styles.pill, style]}>
      <Text style={text.body.tertiary.dark}>{word}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: getWidthPercentage(5),
    borderWidth: BUTTON_BORDER_WIDTH,
    borderRadius: BUTTON_BORDER_RADIUS,
    borderColor: color.special.blue,
    backgroundColor: container.backgroundColor,
  },
});
