/*
 * Lists items as pressable lines in one card, with a badge on those that are new. The grid uses it
 * for an open entry and the search for the items it found, so it takes the items separately from
 * their entry.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, color, text } from '@/shared/theme/theme';
import { Badge } from './Badge';
import type { MenuEntry, SubMenuItem } from './MenuEntry';
import { subMenuItemKey } from './newBadge';

type Props = {
  /**
   * Needed only for the keys of new items, which are made from the entry and the item together.
   */
  readonly entry: MenuEntry;
  /** All of the entry's, or those that a search found. */
  readonly items: readonly SubMenuItem[];
  /**
   * The whole key has to match here, whereas a cell of the grid looks only at the part before the
   * dot.
   */
  readonly newItems: readonly string[];
  readonly onPress: (item: SubMenuItem) => void;
};

/** What an entry opens, line by line. */
export function SubMenu({ entry, items, newItems, onPress }: Props) {
  // The separator is a line's top border and is left out for the first: three items have two
  // separators.
  return (
    <View style={styles.list}>
      {items.map((item, place) => (
        <Touchable
          key={item.text}
          role="button"
          onPress={() => onPress(item)}
          style={[styles.row, place > 0 && styles.separated]}
        >
          <Text style={styles.text}>{item.text}</Text>
          {newItems.includes(subMenuItemKey(entry, item)) && <Badge text="New" />}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    paddingHorizontal: 15,
    borderRadius: CARD_BORDER_RADIUS,
    backgroundColor: color.light,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 20 },
  separated: { borderTopWidth: 1, borderColor: palette.grey.e0e0e0 },
  text: { ...text.body.secondary.dark, flex: 1 },
});
