/*
 * Shows a field and, while it is open, the list of its options. A press first asks
 * `dropdownOverride`, and only if that returns nothing does the list open. The open state, the
 * search text and the last choice live here, because the list is unmounted whenever it closes. A
 * choice closes the list, is remembered and goes to the owner.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { palette } from '@/shared/theme/palette';
import { color, formField, iconSize, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { DropdownList, type DropdownMenuProps } from './DropdownList';
import type { DropdownOption } from './dropdownSearch';

/** A field that opens a list of options over the screen. */
export function DropdownMenu<Option extends DropdownOption>(props: DropdownMenuProps<Option>) {
  const { options, mainAreaDisplayText, theme = 'light', disabled, children } = props;
  const mainArea = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [searchText, setSearchText] = useState('');
  // Without `defaultIndex` the index is -1, which finds nothing, so no option starts as chosen. It
  // is read on the first render only; later changes of `options` or `defaultIndex` don't alter the
  // choice.
  const [chosen, setChosen] = useState(options[props.defaultIndex ?? -1]);

  function open() {
    const override = props.dropdownOverride?.();
    if (override) return override();
    // The keyboard's height counts against the room for the list, so it is sent away before
    // opening.
    dismissKeyboard();
    setIsOpen(true);
  }

  function choose(option: Option) {
    setIsOpen(false);
    // Remembered even where the owner passes `selectedOption`, which then takes precedence over
    // it.
    setChosen(option);
    props.onSelect(option);
  }

  // The label leaves out a missing part, so no stray comma is read. `props` is spread first, so
  // that `choose` replaces the owner's `onSelect`. An owner that passes `selectedOption` as
  // undefined has nothing chosen, which is why the key's presence is tested and not its value.
  return (
    <View ref={mainArea} style={props.marginBottom && styles.spaced}>
      <Touchable
        role="button"
        aria-expanded={isOpen}
        aria-label={[props.accessibilityLabel, mainAreaDisplayText].filter(Boolean).join(', ')}
        testID={props.testID}
        disabled={disabled}
        once
        onPress={open}
      >
        {children ?? (
          <View style={[styles.mainArea, { backgroundColor: backgrounds[theme] }]}>
            <Text
              style={[
                styles.text,
                theme === 'dark' && styles.light,
                disabled && text.body.tertiary.grey,
              ]}
            >
              {mainAreaDisplayText}
            </Text>
            <images.dropdownArrowDark width={iconSize.small} height={iconSize.small} />
          </View>
        )}
      </Touchable>
      {isOpen && (
        <DropdownList
          {...props}
          mainArea={mainArea}
          selectedOption={'selectedOption' in props ? props.selectedOption : chosen}
          searchText={searchText}
          onSearch={setSearchText}
          onSelect={choose}
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </View>
  );
}

const backgrounds = {
  light: color.light,
  dark: color.dark,
  contrasted: palette.grey.e0e0e0,
};

const styles = StyleSheet.create({
  spaced: { marginBottom: 10 },
  mainArea: { ...formField.content, borderRadius: 10, paddingHorizontal: 10, paddingVertical: 4 },
  text: {
    ...text.body.tertiary.dark,
    ...text.decoration.bold,
    flex: 1,
    minWidth: 0,
    textAlign: 'center',
  },
  light: { color: color.light },
});
