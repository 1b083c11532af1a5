/*
 * Draws a wrapping row of pills, one for each item it is given, with a tick and a green border on
 * those whose item is checked. It keeps no state: a pill changes when the parent passes a new
 * checklist, and a press just calls the parent's handler.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Pressable } from '@/components/buttons/Pressable';
import { BUTTON_BORDER_WIDTH, color, text as textStyles } from '@/shared/theme/theme';

/**
 * The text doubles as the React key and the accessible label, so two items in one checklist must
 * not share a text.
 */
type Props = {
  readonly checklist: readonly { readonly text: string; readonly checked: boolean }[];
  readonly onPress: () => void;
};

/** The rules for an entry, each ticked once it is met. */
export function CheckList({ checklist, onPress }: Props) {
  return (
    <View style={styles.list}>
      {checklist.map(({ text, checked }) => (
        <Pressable
          key={text}
          role="checkbox"
          aria-label={text}
          aria-checked={checked}
          tabIndex={-1}
          onPress={onPress}
          style={[styles.pill, checked && styles.checkedPill]}
        >
          {checked && (
            <View style={styles.tick}>
              <images.tickLight width={10} height={10} />
            </View>
          )}
          <Text style={styles.text}>{text}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * A pill can grow to the full width of the list; its text then shrinks and wraps inside it.
 */
const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 18,
    borderWidth: BUTTON_BORDER_WIDTH,
    borderColor: color.special.disabledGrey,
    backgroundColor: color.light,
  },
  checkedPill: { borderColor: color.special.darkGreen },
  tick: { padding: 3, borderRadius: 8, backgroundColor: color.special.darkGreen },
  text: { ...textStyles.body.tertiary.dark, flexShrink: 1 },
});
