import { type Ref, useState } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { TextEntry } from '@/components/forms/TextEntry';
import type { Credentials } from '@/platform/storage/credentialStore';
import { getWidthPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { BUTTON_BORDER_RADIUS, color, text } from '@/shared/theme/theme';

type Props = {
  readonly name: keyof Credentials;
  readonly label: string;
  readonly value: string;
  readonly onChange: (typed: string) => void;
  readonly returnKeyType: 'next' | 'go';
  readonly onSubmit: () => void;
  readonly isPasswordField?: boolean;
  readonly type?: string | undefined;
  readonly ref: Ref<TextInput>;
};

/** A text field whose label makes room for what is typed. */
export function LoginField({ label, value, onChange, onSubmit, ...field }: Props) {
  const [isFocused, setIsFocused] = useState(false);

  return (
    <View style={[styles.frame, isFocused && styles.focused]}>
      <Text aria-hidden style={[styles.label, (isFocused || value !== '') && styles.raised]}>
        {label}
      </Text>
      <TextEntry
        {...field}
        accessibilityLabel={label.toUpperCase()}
        maxLength={100}
        blurOnSubmit={false}
        input={{
          value,
          onChange,
          onFocus: () => setIsFocused(true),
          onBlur: () => setIsFocused(false),
        }}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    minHeight: 46,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.grey.bdbdbd,
    borderRadius: BUTTON_BORDER_RADIUS,
  },
  focused: { borderColor: color.special.darkBlue },
  label: {
    ...text.body.secondary.dark,
    position: 'absolute',
    top: '50%',
    left: getWidthPercentage(15),
    marginTop: -text.body.secondary.dark.lineHeight / 2,
    color: palette.grey['616161'],
    pointerEvents: 'none',
  },
  // Breaks the frame's line, in the colour that the card has over its picture.
  raised: {
    ...text.caption.primary.grey,
    top: -text.caption.primary.grey.lineHeight / 2 - 1,
    left: getWidthPercentage(15) - 4,
    marginTop: 0,
    paddingHorizontal: 4,
    backgroundColor: '#f2f6f9',
  },
});
