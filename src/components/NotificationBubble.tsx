import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { color, text } from '../shared/theme';

type Props = { readonly count: number; readonly style?: StyleProp<ViewStyle> };

/** How many messages wait to be read. */
export function NotificationBubble({ count, style }: Props) {
  const isMany = count > 99;
  return (
    <View style={[styles.bubble, style]}>
      <Text style={[text.caption.primary.light, isMany && styles.many]}>
        {isMany ? '99+' : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: color.special.red,
  },
  many: { ...text.decoration.bold, fontSize: 8 },
});
