import { type Ref, useState } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { TextEntry } from '@/components/forms/TextEntry';
import { ShapeLabel } from '@/components/text/ShapeLabel';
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
  const isRaised = isFocused || value !== '';

  return (
    <View style={[styles.frame, isFocused && styles.focused]}>
      <View aria-hidden style={[styles.labelPlace, isRaised && styles.onTheLine]}>
        {isRaised ? (
          <ShapeLabel style={styles.raised}>{label}</ShapeLabel>
        ) : (
          <Text style={styles.label}>{label}</Text>
        )}
      </View>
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
  labelPlace: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingLeft: getWidthPercentage(15),
    pointerEvents: 'none',
  },
  onTheLine: { transform: [{ translateY: '-50%' }] },
  label: text.body.secondary.grey,
  // Breaks the frame's line, in the colour that the card has over its picture.
  raised: {
    ...text.caption.primary.grey,
    marginLeft: -4,
    paddingHorizontal: 4,
    backgroundColor: '#f2f6f9',
  },
});
