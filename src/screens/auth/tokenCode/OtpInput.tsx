import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { clipboard } from '@/platform/otherApps/clipboard';
import { digitsOf } from '@/shared/texts/strings';
import { getHeightPercentage } from '@/shared/theme/layout';
import { BUTTON_BORDER_RADIUS, color, splitRow, text } from '@/shared/theme/theme';

export const codeLength = 6;

type Props = {
  readonly code: string;
  readonly onChange: (code: string) => void;
  readonly onSubmit: () => void;
};

/** The field for a token's code, which takes digits only. */
export function OtpInput({ code, onChange, onSubmit }: Props) {
  async function paste() {
    const digits = digitsOf(await clipboard.getText());
    if (digits.length === codeLength) onChange(digits);
  }

  return (
    <View>
      <View style={styles.labels}>
        <Text style={styles.label}>6 Digit Token *</Text>
        <Touchable
          role="button"
          accessibilityLabel="Paste Token"
          hitSlop={{ top: 10, bottom: 10, left: 15, right: 15 }}
          onPress={paste}
        >
          <Text style={styles.paste}>Paste Token</Text>
        </Touchable>
      </View>
      <TextInput
        accessibilityLabel="RSA INPUT FIELD"
        value={code}
        onChangeText={typed => onChange(digitsOf(typed).slice(0, codeLength))}
        onSubmitEditing={onSubmit}
        autoFocus
        keyboardType="number-pad"
        returnKeyType="go"
        autoComplete="off"
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  labels: { ...splitRow.line, marginBottom: 5 },
  label: text.body.tertiary.dark,
  paste: {
    ...text.body.tertiary.dark,
    ...text.decoration.bold,
    color: color.special.darkBlue,
  },
  input: {
    minHeight: getHeightPercentage(45),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: color.special.darkBlue,
    // It has the focus as long as it is there.
    outlineStyle: 'solid',
    outlineWidth: 0,
    borderRadius: BUTTON_BORDER_RADIUS,
    color: color.dark,
    fontSize: 22,
    letterSpacing: 6,
    textAlign: 'center',
  },
});
