/*
 * Draws a red badge whose printed count is capped, while its label for screen readers keeps the
 * full number.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color, text } from '@/shared/theme/theme';
import { ShapeLabel } from './text/ShapeLabel';

/**
 * A `count` of 0 is drawn as well, so the owner decides whether there is a badge.
 */
type Props = { readonly count: number; readonly style?: StyleProp<ViewStyle> };

/** How much is unread. */
export function NotificationBubble({ count, style }: Props) {
  // 99 is printed as it is; 100 becomes '99+' but is still read as '100 unread'.
  const isMany = count > 99;
  return (
    <View style={[styles.bubble, style]}>
      <ShapeLabel
        aria-label={`${count} unread`}
        style={isMany ? styles.many : text.caption.primary.light}
      >
        {isMany ? '99+' : count}
      </ShapeLabel>
    </View>
  );
}

/**
 * The least size, not a fixed one: longer text widens the circle into a pill.
 */
const size = 20;

const styles = StyleSheet.create({
  bubble: {
    minWidth: size,
    minHeight: size,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor: color.special.red,
  },
  many: { ...text.caption.secondary.light, ...text.decoration.bold },
});
