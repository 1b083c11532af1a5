import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { images } from '../../assets/images/images';
import type { MenuType } from '../../shared/overlays';
import { palette } from '../../shared/palette';
import { color, formField, HITSLOP, text } from '../../shared/theme';

type Props = {
  readonly menuType: MenuType;
  readonly value: string;
  readonly onFocus: () => void;
  readonly onChangeText: (text: string) => void;
  readonly onClear: () => void;
};

const examples: Readonly<Record<MenuType, readonly string[]>> = {
  Login: ['Abm', 'Appointment', 'Fx'],
  Main: ['Bill History', 'Topup', 'Transfer'],
};

const pick = (words: readonly string[]) => words[Math.floor(Math.random() * words.length)];

export function SearchField({ menuType, value, onFocus, onChangeText, onClear }: Props) {
  const [example] = useState(() => pick(examples[menuType]));
  const [isFocused, setIsFocused] = useState(false);

  return (
    <View style={[styles.field, isFocused && styles.focused]}>
      <images.searchDark width={20} height={20} />
      <TextInput
        value={value}
        onChangeText={onChangeText}
        onFocus={() => {
          setIsFocused(true);
          onFocus();
        }}
        onBlur={() => setIsFocused(false)}
        placeholder={`How can we help? Try "${example}"`}
        placeholderTextColor={palette.grey['757575']}
        accessibilityLabel="Search the menu"
        autoCorrect={false}
        maxLength={30}
        returnKeyType="done"
        style={styles.input}
      />
      {value !== '' && (
        <Pressable role="button" aria-label="Clear search" hitSlop={HITSLOP} onPress={onClear}>
          <images.clearIcon width={20} height={20} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    ...formField.shape.roundedSquare,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 46,
    paddingHorizontal: 12,
  },
  focused: { borderColor: color.special.blue },
  // Without a line height, which would move the text off the middle of its line on iOS.
  input: {
    flex: 1,
    alignSelf: 'stretch',
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: text.body.secondary.dark.fontSize,
    color: color.dark,
  },
});
