/*
 * Draws a row with one or two text actions, which can slide into place. `AccordionFooter` lays out
 * the row and picks a colour for each side, and `Action` turns each entry into a button. The
 * separator appears only between two actions.
 */
import { Animated, StyleSheet, Text, View } from 'react-native';
import { palette } from '@/shared/theme/palette';
import { color, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { useSlideOffset } from '../motion/useSlideOffset';
import type { FooterAction, FooterActions } from './AccordionItemConfig';

/** The actions at the foot of an open card. */
export function AccordionFooter({ leftAction, rightAction, animateFooterActions }: FooterActions) {
  // A hook can't be called conditionally, so a footer without animation asks for a distance of 0
  // and stays still.
  const transform = useSlideOffset(true, animateFooterActions ? 70 : 0, 500);

  return (
    <Animated.View style={[styles.footer, { transform }]}>
      {leftAction && <Action {...leftAction} color={color.dark} />}
      {leftAction && rightAction && <View style={styles.separator} />}
      {rightAction && <Action {...rightAction} color={color.special.darkBlue} />}
    </Animated.View>
  );
}

/**
 * The colour belongs to the side: it is passed after the spread action, so nothing in the action
 * replaces it.
 */
type ActionProps = FooterAction & { readonly color: string };

/**
 * `greyed` comes after `inColor` in the style list, so a disabled action is grey on either side.
 */
function Action({ text: words, onPress, isDisabled = false, color: inColor }: ActionProps) {
  return (
    <Touchable role="button" disabled={isDisabled} onPress={onPress} style={styles.action}>
      <Text style={[styles.text, { color: inColor }, isDisabled && styles.greyed]}>{words}</Text>
    </Touchable>
  );
}

/**
 * `flex: 1` gives two actions equal shares of the row, and a single one all of it.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: color.special.disabledGrey,
  },
  action: { flex: 1, padding: 20 },
  text: {
    ...text.body.primary.dark,
    ...text.decoration.bold,
    lineHeight: 20,
    textAlign: 'center',
  },
  greyed: { color: palette.grey['9b9b9b'] },
  separator: { width: 2, height: '40%', borderRadius: 1, backgroundColor: palette.white.eef2f4 },
});
