/*
 * Takes in a new beneficiary at this bank, personal or business. The entry form holds the three
 * texts and the kind, and checks the texts on the way. The kind decides the label of the name
 * field and the type that is saved with the entry.
 */
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { useSinglePress } from '@/components/buttons/useSinglePress';
import { ChoiceField, type ChoiceFieldDescriptor } from '@/components/forms/ChoiceField';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { FormPage } from '@/components/manage/FormPage';
import { type BeneficiaryType, beneficiaryType } from '@/shared/constants';
import { formConstants } from '@/shared/formConstants';
import { useAppDispatch } from '@/state/hooks';
import { ownBankFields } from './beneficiaryFields';
import { type BeneficiaryTexts, beneficiaryProblems, noTexts } from './beneficiaryProblems';
import { saveNewBeneficiary } from './changeBeneficiary';

type Props = { readonly nicknamesInUse: readonly string[] };

/**
 * `kind` lives among the form's values, so that the radio buttons can change it by name like any
 * other field.
 */
type Entry = BeneficiaryTexts & { readonly kind: BeneficiaryType };

/** Another customer of this bank. */
export function AddBeneficiaryForm({ nicknamesInUse }: Props) {
  const dispatch = useAppDispatch();
  const form = useEntryForm<Entry>(formConstants.beneficiary, {
    initialValues: { ...noTexts, kind: beneficiaryType.PERSONAL },
    validate: entry => beneficiaryProblems(entry, { nicknamesInUse }),
  });
  const isBusiness = form.values.kind === beneficiaryType.BUSINESS;
  const account = { beneficiaryType: isBusiness ? 'corporate' : 'retail' } as const;
  // The last text field submits here too, past the disabled button, so validity is tested again
  // before anything is saved.
  const save = useSinglePress(
    () => form.isValid && dispatch(saveNewBeneficiary(form.values, account)),
  );

  return (
    <FormPage
      form={form}
      footer={
        <NextPageButton text="Save" withSeparator isDisabled={!form.isValid} onSubmit={save} />
      }
    >
      <ChoiceField field={kindField} />
      <TextFieldSet
        textFields={isBusiness ? ownBankFields('Business Name') : ownBankFields()}
        onSubmit={save}
      />
    </FormPage>
  );
}

/**
 * The name must match the key in `Entry`, and the button texts are the very values that
 * `isBusiness` compares.
 */
const kindField: ChoiceFieldDescriptor = {
  type: 'radiobutton',
  name: 'kind',
  label: 'Account Type',
  config: {
    leftButton: { text: beneficiaryType.PERSONAL },
    rightButton: { text: beneficiaryType.BUSINESS },
  },
};
