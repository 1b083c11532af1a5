import { Fragment, useRef } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, View } from 'react-native';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { MenuCell } from './MenuCell';
import type { MenuEntry, SubMenuItem } from './MenuEntry';
import { SubMenu } from './SubMenu';

type Props = {
  readonly entries: readonly MenuEntry[];
  /** Its items stand below its row. */
  readonly openEntry: MenuEntry | undefined;
  readonly newItems: readonly string[];
  readonly onPress: (entry: MenuEntry) => void;
  readonly onPressSubMenuItem: (item: SubMenuItem) => void;
};

const inRows = (entries: readonly MenuEntry[], numberOfElementsInRow: number) =>
  Array.from({ length: Math.ceil(entries.length / numberOfElementsInRow) }, (_, row) =>
    entries.slice(row * numberOfElementsInRow, (row + 1) * numberOfElementsInRow),
  );

export function MenuGrid({ entries, openEntry, newItems, onPress, onPressSubMenuItem }: Props) {
  const columns = useIsTextLarge() ? 1 : 2;
  const scrollView = useRef<ScrollView>(null);
  // Not their places, which change with what is open above them.
  const rowHeights = useRef<number[]>([]);

  function press(entry: MenuEntry, row: number) {
    onPress(entry);
    if (!entry.subMenuItems) return;
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // By then the items that were open above are gone.
    setTimeout(() => {
      const top = rowHeights.current.slice(0, row).reduce((sum, height) => sum + height, 0);
      scrollView.current?.scrollTo({ y: top + 10 });
    }, 200);
  }

  return (
    <ScrollView
      ref={scrollView}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.grid}
      contentContainerStyle={styles.content}
    >
      {inRows(entries, columns).map((row, place) => (
        <Fragment key={row[0]?.text}>
          <View
            style={styles.row}
            onLayout={({ nativeEvent }) => {
              rowHeights.current[place] = nativeEvent.layout.height;
            }}
          >
            {row.map(entry => (
              <MenuCell
                key={entry.text}
                entry={entry}
                isOpen={entry === openEntry}
                isNew={newItems.some(key => key.split('.', 1)[0] === entry.text)}
                onPress={() => press(entry, place)}
              />
            ))}
          </View>
          {openEntry?.subMenuItems && row.includes(openEntry) && (
            <View style={styles.subMenu}>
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

const sideSpace = 15;

const styles = StyleSheet.create({
  // Runs to the edges, which would cut the badges and shadows off.
  grid: { marginHorizontal: -sideSpace },
  content: { paddingHorizontal: sideSpace, paddingBottom: 15 },
  // The space stands above each row, so that a row that is scrolled to keeps some of it.
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 15 },
  subMenu: { marginTop: 15 },
});
