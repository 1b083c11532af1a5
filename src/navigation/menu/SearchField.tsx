/*
 * A search input with an icon, an example as placeholder, and a button that clears it. The text
 * belongs to the parent: it comes in as `value`, and each change goes out through `onChangeText`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { images } from '@/assets/images/images';
import { Pressable } from '@/components/buttons/Pressable';
import { FieldFrame } from '@/components/forms/FieldFrame';
import { FieldInput } from '@/components/forms/FieldInput';
import type { MenuType } from '@/shared/overlays';
import { HITSLOP } from '@/shared/theme/theme';

type Props = {
  readonly menuType: MenuType;
  readonly value: string;
  readonly onFocus: () => void;
  readonly onChangeText: (text: string) => void;
  /**
   * Separate from `onChangeText`, since the parent resets more than the text when the button is
   * pressed.
   */
  readonly onClear: () => void;
};

/**
 * The record needs a list for each type of menu, so a new type won't compile without one.
 */
const examples: Readonly<Record<MenuType, readonly string[]>> = {
  Login: ['Abm', 'Appointment', 'Fx'],
  Main: ['Bill History', 'Topup', 'Transfer'],
};

/**
 * `Math.random()` stays below 1, so the index stays below the length: with three words, 0.5 gives
 * floor(1.5) = 1.
 */
const pick = (words: readonly string[]) => words[Math.floor(Math.random() * words.length)];

export function SearchField({ menuType, value, onFocus, onChangeText, onClear }: Props) {
  // Drawn once per mount; otherwise the placeholder could change with each render.
  const [example] = useState(() => pick(examples[menuType]));

  return (
    <FieldFrame style={styles.field}>
      <images.searchDark width={20} height={20} />
      <FieldInput
        value={value}
        onChangeText={onChangeText}
        onFocus={onFocus}
        placeholder={`How can we help? Try "${example}"`}
        accessibilityLabel="Search the menu"
        autoCorrect={false}
        maxLength={30}
        returnKeyType="done"
      />
      {value !== '' && (
        <Pressable role="button" aria-label="Clear search" hitSlop={HITSLOP} onPress={onClear}>
          <images.clearIcon width={20} height={20} />
        </Pressable>
      )}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 46,
    // What scrolls under the field doesn't run into it.
    marginBottom: 5,
    paddingHorizontal: 12,
  },
});
