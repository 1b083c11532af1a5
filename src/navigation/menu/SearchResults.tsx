/*
 * Shows what a search finds, as one scrolling list of groups. An entry without items is a button
 * by itself, while one with items becomes a title above those that match. Nothing is stored here:
 * both the entries and their items are filtered again on each render. Where nothing matches, a
 * message takes the place of the list.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { EmptyState } from '@/components/EmptyState';
import { liveRegion } from '@/platform/display/liveRegion';
import { CARD_BORDER_RADIUS, color, text } from '@/shared/theme/theme';
import type { MenuEntry, SubMenuItem } from './MenuEntry';
import { SubMenu } from './SubMenu';
import { searchMenu, searchSubMenu } from './searchMenu';

type Props = {
  readonly entries: readonly MenuEntry[];
  /**
   * Passed to both searches as it was typed, with any spaces around it. MenuScreen shows the
   * results only when more than spaces were typed.
   */
  readonly searchText: string;
  readonly newItems: readonly string[];
  /**
   * Called only for entries without items, since a title can't be pressed.
   */
  readonly onPress: (entry: MenuEntry) => void;
  readonly onPressSubMenuItem: (item: SubMenuItem) => void;
};

/** The entries that match, each with its matching items. */
export function SearchResults({ entries, searchText, newItems, ...props }: Props) {
  const found = searchMenu(entries, searchText);
  if (found.length === 0) {
    // The role and the live region let a screen reader announce the message while the focus is
    // still in the search field.
    return (
      <View role="status" {...liveRegion}>
        <EmptyState
          theme="light"
          image={images.noResultsFound}
          primaryText="No Results Found"
          secondaryText="Please try another search"
        />
      </View>
    );
  }

  // With `handled`, the first tap on a result reaches it although the keyboard is open, instead of
  // just closing the keyboard.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    >
      {found.map(entry => (
        <View key={entry.text} style={styles.group}>
          <FoundEntry entry={entry} onPress={() => props.onPress(entry)} />
          {entry.subMenuItems && (
            <SubMenu
              entry={entry}
              items={searchSubMenu(entry.subMenuItems, searchText)}
              newItems={newItems}
              onPress={props.onPressSubMenuItem}
            />
          )}
        </View>
      ))}
    </ScrollView>
  );
}

type FoundEntryProps = { readonly entry: MenuEntry; readonly onPress: () => void };

/** A button, or the title of the items below it. */
function FoundEntry({ entry, onPress }: FoundEntryProps) {
  const icon = (
    <View style={styles.icon}>
      <entry.icon width={22} height={22} />
    </View>
  );
  // The matching items already stand open below, so there is nothing left to unfold. A search for
  // `fx` gives the title Money Services with Currency Calculator under it.
  if (entry.subMenuItems) {
    return (
      <View style={styles.row}>
        {icon}
        <Text role="heading" style={styles.title}>
          {entry.text}
        </Text>
      </View>
    );
  }
  return (
    <Touchable role="button" onPress={onPress} style={[styles.row, styles.card]}>
      {icon}
      <Text style={text.body.secondary.dark}>{entry.text}</Text>
    </Touchable>
  );
}

/**
 * The icon of 22 leaves 7 free on each side.
 */
const iconBox = 36;

const styles = StyleSheet.create({
  list: { gap: 15, paddingVertical: 15 },
  group: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  card: { padding: 10, borderRadius: CARD_BORDER_RADIUS, backgroundColor: color.light },
  icon: {
    width: iconBox,
    height: iconBox,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: color.light,
  },
  title: { ...text.body.secondary.dark, ...text.decoration.bold },
});
