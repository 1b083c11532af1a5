/*
 * Filters the options by the search text, works out a height and a position, and shows rows that
 * hand a press to the owner. The height comes from all options and the tallest row seen so far,
 * the position from the measured field and the space that the insets and the keyboard leave. Rows
 * report their height after layout, which can make the list grow and move. The search text and the
 * open state belong to the caller; the list itself keeps only measurements.
 */
import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { type DimensionValue, FlatList, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/assets/images/images';
import { useDimensions } from '@/platform/display/dimensions';
import { useTextScale } from '@/platform/display/useTextScale';
import { platformOS } from '@/platform/platformOS';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, color, DROPDOWN_MAX_HEIGHT, shadow, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { type Box, measureInHost } from '../overlays/measureInHost';
import { Outside } from '../overlays/Outside';
import { Overlay } from '../overlays/Overlay';
import { useIsTextLarge } from '../text/useIsTextLarge';
import { useKeyboardHeight } from '../useKeyboardHeight';
import { type DropdownOption, findOptions, isDisabledOption } from './dropdownSearch';
import { FieldFrame } from './FieldFrame';
import { FieldInput } from './FieldInput';
import { listTop } from './listPlace';

export type DropdownMenuProps<Option extends DropdownOption> = {
  readonly options: readonly Option[];
  readonly handleRenderRowOptionText: (option: Option) => string;
  readonly onSelect: (option: Option) => void;
  readonly mainAreaDisplayText?: string | undefined;
  readonly highlightSelectedOption?: boolean;
  /** The chosen option, where the owner keeps it; else the list remembers, starting with `defaultIndex`. */
  readonly selectedOption?: Option | undefined;
  readonly defaultIndex?: number | undefined;
  readonly modalWidth?: DimensionValue;
  readonly theme?: 'light' | 'dark' | 'contrasted';
  readonly marginBottom?: boolean;
  readonly searchEnabled?: boolean;
  /** The members of a record that the search looks in. */
  readonly searchParameters?: readonly (keyof Option)[];
  /** Asked on a press; what it answers runs in place of the list. */
  readonly dropdownOverride?: () => (() => void) | undefined;
  readonly disabled?: boolean;
  readonly testID?: string;
  readonly accessibilityLabel?: string | undefined;
  /** Stands in place of the text and its arrow. */
  readonly children?: ReactNode;
};

/**
 * `mainArea` is the field that the list is placed by. The search text comes from outside, so it
 * outlives the list, which is unmounted on closing.
 */
type Props<Option extends DropdownOption> = DropdownMenuProps<Option> & {
  readonly mainArea: RefObject<View | null>;
  readonly searchText: string;
  readonly onSearch: (text: string) => void;
  readonly onDismiss: () => void;
};

/** The open list of a drop-down menu, over everything else. */
export function DropdownList<Option extends DropdownOption>(props: Props<Option>) {
  const { options, mainArea, modalWidth, searchEnabled = false, searchText, onDismiss } = props;
  const found = searchEnabled ? findOptions(options, searchText, props.searchParameters) : options;
  const isSearching = searchEnabled && searchText !== '';

  const textScale = useTextScale();
  // The list keeps room for all its options, so that a search doesn't move it under the finger.
  const [rowHeight, setRowHeight] = useState(oneLineRow(textScale));
  const above = searchEnabled ? searchHeight : 0;
  // The search line is taken out of the same maximum, so the whole list is never taller than
  // `DROPDOWN_MAX_HEIGHT`.
  const room = DROPDOWN_MAX_HEIGHT - above;
  // One row is for the words that there is none.
  const needed = Math.max(options.length, 1) * rowHeight;
  // Three options with a tallest row of 70 need 210. In a room of 300 that is the height; in a
  // room of 200 the list is cut in the middle of a row and scrolls.
  const height = above + (needed > room ? upToHalfARow(room, textScale) : needed);

  // In large text rows wrap, and one may end neatly at the edge: then a bar shows that there are more.
  const isTextLarge = useIsTextLarge();
  const list = useRef<FlatList<Option>>(null);

  const insets = useSafeAreaInsets();
  const window = useDimensions();
  // Both edges are distances from the top of the window: a height of 800 with a keyboard of 300
  // and a bottom inset of 20 leaves a bottom edge at 480.
  const free = { top: insets.top, bottom: window.height - useKeyboardHeight() - insets.bottom };
  // Undefined until the field has been measured. Until then the list is laid out but transparent,
  // so that it isn't seen in a wrong place.
  const [area, setArea] = useState<Box>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another window moves the field.
  useLayoutEffect(
    () => measureInHost(mainArea.current, setArea),
    [mainArea, window.width, window.height],
  );
  // Without `modalWidth` the list takes the field's left edge and width. With it, the place keeps
  // spanning from edge to edge and centres the list.
  const placeAt = (area: Box) => ({
    top: listTop(area, height, free),
    ...(modalWidth === undefined && { left: area.left, width: area.width }),
  });

  // `Outside` comes before the list so that it lies beneath it. Rows are keyed by position, so
  // equal options don't clash, and a tap on a row counts while the keyboard is up instead of only
  // closing it. The highlight compares with `===`, so a record must be the very object that is
  // selected, not an equal copy.
  return (
    <Overlay label={props.accessibilityLabel ?? 'Options'} onDismiss={onDismiss}>
      <Outside onPress={onDismiss} />
      <View style={[styles.place, area ? placeAt(area) : styles.unplaced]}>
        <View style={[styles.list, { height, width: modalWidth ?? '100%' }]}>
          {searchEnabled && <SearchLine value={searchText} onChangeText={props.onSearch} />}
          <FlatList
            ref={list}
            role="radiogroup"
            data={found}
            keyExtractor={(_, position) => String(position)}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={isTextLarge}
            persistentScrollbar
            onContentSizeChange={() => list.current?.flashScrollIndicators()}
            ListEmptyComponent={<Text style={[styles.row, styles.text]}>No results found.</Text>}
            renderItem={({ item }) => (
              <OptionRow
                words={wordsOf(item, props.handleRenderRowOptionText)}
                isDisabled={isDisabledOption(item)}
                isSelected={
                  props.highlightSelectedOption === true &&
                  !isSearching &&
                  item === props.selectedOption
                }
                onPress={() => props.onSelect(item)}
                onLayout={height => setRowHeight(known => Math.max(known, height))}
              />
            )}
          />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * An option with an `error` shows that text in place of its description. The type check stands
 * first because `in` throws on a string.
 */
function wordsOf<Option extends DropdownOption>(option: Option, describe: (one: Option) => string) {
  const hasError = typeof option === 'object' && 'error' in option && Boolean(option.error);
  return hasError ? String(option.error) : describe(option);
}

type OptionRowProps = {
  readonly words: string;
  readonly isDisabled: boolean;
  readonly isSelected: boolean;
  readonly onPress: () => void;
  readonly onLayout: (height: number) => void;
};

/**
 * Hands its height up after layout. The list keeps the greatest one, so a single row that wraps to
 * two lines raises the height reckoned for all of them.
 */
function OptionRow({ words, isDisabled, isSelected, onPress, onLayout }: OptionRowProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout.height)}
      style={[styles.row, isSelected && styles.selected]}
    >
      <Text style={[styles.text, isDisabled && styles.disabled]}>{words}</Text>
    </Touchable>
  );
}

type SearchLineProps = {
  readonly value: string;
  readonly onChangeText: (text: string) => void;
};

/**
 * Keeps no text of its own: each change goes up to the menu and comes back as `value`, which
 * filters the list anew.
 */
function SearchLine({ value, onChangeText }: SearchLineProps) {
  return (
    <View style={styles.search}>
      <FieldFrame style={styles.searchField}>
        <images.searchDark width={20} height={20} />
        <FieldInput
          value={value}
          onChangeText={onChangeText}
          placeholder="Search"
          accessibilityLabel="Search"
          maxLength={40}
          autoCorrect={false}
          clearButtonMode="always"
          // Android's keyboards suggest words for every other kind.
          keyboardType={platformOS === 'android' ? 'visible-password' : 'default'}
        />
      </FieldFrame>
    </View>
  );
}

/**
 * Used by the row's style and by `oneLineRow`; the two must agree, or the first height differs
 * from what is drawn.
 */
const rowPadding = 17;
const searchHeight = 45;
/**
 * The height assumed before any row has been measured. A line height of 20 at a text scale of 1.5
 * gives 30, and 64 with the padding.
 */
const oneLineRow = (textScale: number) =>
  text.body.secondary.dark.lineHeight * textScale + 2 * rowPadding;

/** A long list ends in the middle of a row, which shows that there are more. */
function upToHalfARow(room: number, textScale: number) {
  const row = oneLineRow(textScale);
  // Rounding before the half is taken off keeps the result within the room. For a room of 300 and
  // rows of 54, 5.56 becomes 6, and 5.5 rows make 297; for 290, 5.37 becomes 5, and 4.5 rows make
  // 243.
  return (Math.round(room / row) - 0.5) * row;
}

/**
 * `box-none` lets presses beside the list through to `Outside`, although the place may span the
 * whole width. The list's hidden overflow clips the rows to its rounded corners.
 */
const styles = StyleSheet.create({
  unplaced: { opacity: 0 },
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  list: {
    borderRadius: CARD_BORDER_RADIUS,
    backgroundColor: color.light,
    overflow: 'hidden',
    ...shadow,
  },
  row: { paddingHorizontal: 15, paddingVertical: rowPadding },
  selected: { backgroundColor: palette.yellow.fffbe8 },
  text: text.body.secondary.dark,
  disabled: { color: color.special.darkGrey },
  search: {
    height: searchHeight,
    padding: 4,
    borderBottomWidth: 1,
    borderColor: palette.grey.e0e0e0,
  },
  searchField: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
  },
});
