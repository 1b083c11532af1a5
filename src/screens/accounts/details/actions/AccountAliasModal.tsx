/*
 * Asks for a nickname inside a dialog. What is typed is stripped of unsuited characters, kept here
 * and reported to the owner on each change. Submitting, from the keyboard too, goes through the
 * dialog's form, which is told whether the name is complete and which error to show.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDialogForm } from '@/components/dialogs/useDialogForm';
import { FormTextField } from '@/components/forms/FormTextField';
import { errorMessages } from '@/shared/texts/texts';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, text } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';

type Props = {
  readonly initialAlias: string;
  /** Told of every change, so that the owner can offer it again. */
  readonly onChange: (alias: string) => void;
  readonly onSave: (alias: string) => void;
};

/** The dialog's body that asks for a nickname. */
export function AccountAliasModal({ initialAlias, onChange, onSave }: Props) {
  const hasServerError = useAppSelector(state => state.global.serverError);
  // The initial alias is read on mounting only; a later change of that prop does not overwrite
  // what is being typed.
  const [alias, setAlias] = useState(initialAlias);
  const submit = useDialogForm({
    isComplete: alias.trim() !== '',
    // Outer spaces are cut only on saving. While typing they must stay, or no second word could be
    // begun.
    onSubmit: () => onSave(alias.trim()),
    error: hasServerError ? errorMessages.serverError : undefined,
  });

  function change(typed: string) {
    // Letters without accents, digits and spaces remain: "Holiday-fund 2!" becomes "Holidayfund
    // 2".
    const plain = typed.replace(/[^a-zA-Z0-9 ]/g, '');
    setAlias(plain);
    onChange(plain);
  }

  return (
    <View style={styles.question}>
      <Text style={styles.request}>Create a nickname to easily identify your account.</Text>
      <View style={styles.field}>
        <FormTextField
          name="alias"
          accessibilityLabel="Account Nickname"
          placeholder="Nickname"
          maxLength={16}
          autoCapitalize
          hasHint={false}
          returnKeyType="done"
          borderColor={color.special.darkGrey}
          input={{ value: alias, onChange: change }}
          onSubmitEditing={submit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: getHeightPercentage(10) },
  request: { ...text.body.primary.dark, textAlign: 'center' },
  field: { flexDirection: 'row' },
});
