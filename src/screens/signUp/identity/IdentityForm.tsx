/*
 * Lays out the identity questions: the card fields given by the caller, a choice between two kinds
 * of tax number, and then the one field that belongs to the chosen kind. Until a kind is chosen,
 * no tax number field is shown.
 */
import { StyleSheet, View } from 'react-native';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import { EntryForm } from '@/components/forms/EntryForm';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { spacing } from '@/shared/theme/theme';
import { type TaxNumberIdentifier, taxNumberFields } from './identityFields';
import type { useIdentityForm } from './useIdentityForm';

type Props = {
  /**
   * Made by the caller, which reads completeness and entries from the same object. Calling
   * useIdentityForm in here instead would give a second form that the caller knows nothing of.
   */
  readonly identity: ReturnType<typeof useIdentityForm>;
  readonly cardFields: readonly FieldDescriptor[];
};

/** What is asked about the card, and then a tax number of the kind that the customer has. */
export function IdentityForm({ identity, cardFields }: Props) {
  const { form, taxNumberIdentifier, chooseIdentifier } = identity;
  // One string is the button's text, the value it reports and the key into taxNumberFields, so the
  // three must stay the same.
  const choice = (text: TaxNumberIdentifier) => ({ text, onChange: () => chooseIdentifier(text) });

  return (
    <EntryForm form={form}>
      <TextFieldSet textFields={cardFields} />
      <CustomRadioButton
        labelText="CHOOSE YOUR IDENTIFICATION TYPE"
        leftButton={choice('TRN')}
        rightButton={choice('TIN/SSN')}
        value={taxNumberIdentifier}
      />
      {taxNumberIdentifier && (
        <View style={styles.taxNumber}>
          <TextFieldSet textFields={[taxNumberFields[taxNumberIdentifier]]} />
        </View>
      )}
    </EntryForm>
  );
}

const styles = StyleSheet.create({ taxNumber: { marginTop: spacing.xlarge } });
