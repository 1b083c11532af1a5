/*
 * Puts the menu's screen together: header, search field, and below them either the grid or the
 * search results. It owns the search text and the open entry, and passes both down along with the
 * entries and the new items. What a press does beyond that is left to the handlers of
 * `usePresses`.
 */
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppTools } from '@/components/appTools';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Container } from '@/components/Container';
import { useSlideOffset } from '@/components/motion/useSlideOffset';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { useDimensions } from '@/platform/display/dimensions';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import type { MenuType } from '@/shared/overlays';
import { PAGE_MARGIN, text } from '@/shared/theme/theme';
import type { MenuEntry } from './MenuEntry';
import { MenuGrid } from './MenuGrid';
import { shownEntries } from './menus';
import { SearchField } from './SearchField';
import { SearchResults } from './SearchResults';
import { useNewItems } from './useNewItems';
import { usePresses } from './usePresses';

/**
 * `onClose` is handed only to `usePresses`; the close button runs `presses.close` instead of
 * calling it directly.
 */
type Props = { readonly menuType: MenuType; readonly onClose: () => void };

export function MenuScreen({ menuType, onClose }: Props) {
  const { getState } = useAppTools();
  // Worked out once, from the state at the time of mounting. The cells don't change under the
  // customer's finger, and the objects stay the same, which the comparisons with `openEntry` need.
  // Another type of menu gets its own entries because Menu uses the type as key and mounts a new
  // screen.
  const [entries] = useState(() => shownEntries(menuType, getState()));
  const newItems = useNewItems(menuType);
  const presses = usePresses(menuType, onClose);
  const [openEntry, setOpenEntry] = useState<MenuEntry>();
  // Kept as typed. Only the choice between grid and results trims it, so a few spaces still show
  // the grid.
  const [searchText, setSearchText] = useState('');

  return (
    <SlideUp>
      <View style={styles.header}>
        <ShapeLabel role="heading" style={styles.title}>
          MENU
        </ShapeLabel>
        <CloseButton theme="dark" action={presses.close} />
      </View>
      <SearchField
        menuType={menuType}
        value={searchText}
        onFocus={presses.search}
        onChangeText={setSearchText}
        onClear={() => {
          setSearchText('');
          // Without this, the entry that was open before the search would be open again. Deleting
          // the text by hand does just that.
          setOpenEntry(undefined);
        }}
      />
      {searchText.trim() ? (
        <SearchResults
          entries={entries}
          searchText={searchText}
          newItems={newItems}
          onPress={presses.result}
          onPressSubMenuItem={presses.subMenuItem}
        />
      ) : (
        <MenuGrid
          entries={entries}
          openEntry={openEntry}
          newItems={newItems}
          onPress={entry => {
            // Pressing the open entry closes it, and pressing another replaces it, so at most one
            // is open. An entry without items leaves the open one alone. `presses.entry` hears of
            // each press, also of those that only fold or unfold.
            if (entry.subMenuItems) setOpenEntry(entry === openEntry ? undefined : entry);
            presses.entry(entry);
          }}
          onPressSubMenuItem={presses.subMenuItem}
        />
      )}
    </SlideUp>
  );
}

function SlideUp({ children }: { readonly children: React.ReactNode }) {
  const slide = useSlideOffset(true, useDimensions().height);
  // The inset is padding inside the moving view, so the background reaches the top edge while the
  // header stays clear of the status bar.
  const paddingTop = useSafeAreaInsets().top;
  return (
    <Animated.View style={[styles.fill, { transform: slide }]}>
      <StatusBar style="dark" />
      <Container horizontalPadding={PAGE_MARGIN} style={{ paddingTop }}>
        <AboveKeyboard style={styles.fill}>{children}</AboveKeyboard>
      </Container>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 15,
  },
  title: { ...text.subtitle.dark, ...text.decoration.bold },
});
