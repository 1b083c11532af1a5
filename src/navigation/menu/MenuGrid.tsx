/*
 * Lays the entries out in rows and puts the items of the open entry right below its row. Which
 * entry is open is the parent's state: a press goes up, the new list is rendered, and its layout
 * event then corrects the scroll position. For this correction, refs keep the height of the view,
 * the scroll offset and the list that was unfolded last.
 */
import { Fragment, useRef } from 'react';
import { LayoutAnimation, type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { MenuCell } from './MenuCell';
import type { MenuEntry, SubMenuItem } from './MenuEntry';
import { SubMenu } from './SubMenu';

type Props = {
  /**
   * Compared with `openEntry` by identity, so the parent has to pass the same objects on each
   * render.
   */
  readonly entries: readonly MenuEntry[];
  /** Its items stand below its row. */
  readonly openEntry: MenuEntry | undefined;
  /**
   * A key starts with the entry's text, followed by a dot. A cell is new as soon as one key starts
   * with its text, so that text can't contain a dot itself.
   */
  readonly newItems: readonly string[];
  readonly onPress: (entry: MenuEntry) => void;
  readonly onPressSubMenuItem: (item: SubMenuItem) => void;
};

/**
 * Five entries in rows of two give ceil(2.5) = 3 rows, the last with a single entry. No entries
 * give no rows.
 */
const inRows = (entries: readonly MenuEntry[], numberOfElementsInRow: number) =>
  Array.from({ length: Math.ceil(entries.length / numberOfElementsInRow) }, (_, row) =>
    entries.slice(row * numberOfElementsInRow, (row + 1) * numberOfElementsInRow),
  );

export function MenuGrid({ entries, openEntry, newItems, onPress, onPressSubMenuItem }: Props) {
  const columns = useIsTextLarge() ? 1 : 2;
  const scrollView = useRef<ScrollView>(null);
  // These change with each scroll or layout and are read only in handlers, so they are refs and
  // cause no render.
  const room = useRef(0);
  const scrolled = useRef(0);
  const unfolded = useRef(nothing);

  function press(entry: MenuEntry) {
    // Closing the open entry leaves nothing unfolded. When another entry is pressed instead, the
    // old record must stay, because `show` still needs its row and height.
    if (entry === openEntry) unfolded.current = nothing;
    // Only what opens is animated: what moves would move away from the finger.
    if (entry.subMenuItems) LayoutAnimation.configureNext(fadingIn);
    onPress(entry);
  }

  /** The pressed row stays under the finger, unless the last of its items would be out of sight. */
  function show(row: number, { y, height }: LayoutRectangle) {
    // Say a list of 285 + 15 = 300 was open in row 0, the offset is 400 and row 2 is pressed. The
    // rows below move up by 300, so an offset of 100 keeps the pressed one in place. In a view 600
    // high, a new list at 500 with a height of 200 needs 500 + 200 + 15 - 600 = 115 to be seen
    // whole. The larger one, 115, is taken.
    const { current: closed } = unfolded;
    unfolded.current = { row, height: height + space };
    const unmoved = scrolled.current - (closed.row < row ? closed.height : 0);
    // A list higher than the view is scrolled no further than its own top, `y`.
    const lastInView = Math.min(y, y + height + space - room.current);
    scrollView.current?.scrollTo({ y: Math.max(unmoved, lastInView), animated: false });
  }

  return (
    <ScrollView
      ref={scrollView}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y;
      }}
      onLayout={({ nativeEvent }) => {
        room.current = nativeEvent.layout.height;
      }}
      style={styles.grid}
      contentContainerStyle={styles.content}
    >
      {inRows(entries, columns).map((row, place) => (
        <Fragment key={row[0]?.text}>
          <View style={styles.row}>
            {row.map(entry => (
              <MenuCell
                key={entry.text}
                entry={entry}
                isOpen={entry === openEntry}
                isNew={newItems.some(key => key.split('.', 1)[0] === entry.text)}
                onPress={() => press(entry)}
              />
            ))}
          </View>
          {openEntry?.subMenuItems && row.includes(openEntry) && (
            <View
              key={openEntry.text}
              onLayout={({ nativeEvent }) => show(place, nativeEvent.layout)}
              style={styles.subMenu}
            >
              <SubMenu
                entry={openEntry}
                items={openEntry.subMenuItems}
                newItems={newItems}
                onPress={onPressSubMenuItem}
              />
            </View>
          )}
        </Fragment>
      ))}
    </ScrollView>
  );
}

const fadingIn = { duration: 200, create: { type: 'easeIn', property: 'opacity' } } as const;

/**
 * Row -1 lies above each real row, but with a height of 0 it takes nothing off the offset.
 */
const nothing = { row: -1, height: 0 };

const space = 15;

const styles = StyleSheet.create({
  // Runs to the edges, which would cut the badges and shadows off.
  grid: { marginHorizontal: -space },
  content: { paddingHorizontal: space, paddingBottom: space },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: space },
  subMenu: { marginTop: space },
});
