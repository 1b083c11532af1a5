import { useEffect } from 'react';
import { useSinglePress } from '@/components/buttons/useSinglePress';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { EditButtons } from '@/components/manage/EditButtons';
import { FormPage } from '@/components/manage/FormPage';
import { usePassedProps } from '@/navigation/sceneContext';
import { sceneNames } from '@/routing/sceneNames';
import { formConstants } from '@/shared/formConstants';
import { accountNumberOf, isAtOtherBank } from '@/shared/products/transfers';
import { isEditBeneficiaryFormChanged } from '@/state/actions/global/global';
import { useAppDispatch } from '@/state/hooks';
import { AccountTypeField } from './AccountTypeField';
import { otherBankFields, ownBankFields } from './beneficiaryFields';
import { beneficiaryProblems, ownBankEditDictionary } from './beneficiaryProblems';
import { type EditedEntry, onDeleteBeneficiary, onUpdateBeneficiary } from './changeBeneficiary';

/** Changes a beneficiary of either kind. Its bank and branch stay. */
export function EditBeneficiary() {
  const dispatch = useAppDispatch();
  const { selectedBeneficiary: beneficiary } = usePassedProps(sceneNames.EDIT_BENEFICIARY);
  const isOtherBank = isAtOtherBank(beneficiary);
  const form = useEntryForm<EditedEntry>(formConstants.beneficiary, {
    initialValues: {
      name: beneficiary.beneficiaryName,
      accountNumber: accountNumberOf(beneficiary),
      nickname: beneficiary.beneficiaryNickname,
      accountType: isOtherBank ? beneficiary.accountType : '',
    },
    validate: entry =>
      beneficiaryProblems(entry, isOtherBank ? {} : { words: ownBankEditDictionary }),
  });
  const { isValid, isPristine } = form;
  const canUpdate = isValid && !isPristine;
  const update = useSinglePress(
    () => canUpdate && dispatch(onUpdateBeneficiary(beneficiary, form.values)),
  );

  // The back key asks once there was something to save, also while a field is half typed.
  useEffect(() => {
    if (isValid) dispatch(isEditBeneficiaryFormChanged(!isPristine));
  }, [dispatch, isValid, isPristine]);

  // A name may have been added longer than this field takes, and Android would show it cut.
  const longestName = Math.max(38, beneficiary.beneficiaryName.length);
  const fields = isOtherBank ? otherBankFields(longestName) : ownBankFields();

  return (
    <FormPage
      form={form}
      footer={
        <EditButtons
          canUpdate={canUpdate}
          onUpdate={update}
          onDelete={() => dispatch(onDeleteBeneficiary(beneficiary))}
        />
      }
    >
      {isOtherBank && <AccountTypeField />}
      <TextFieldSet
        // What was stored may break a rule of this form, and nobody has to touch it for that.
        textFields={fields.map(field => ({ ...field, showsErrorAtOnce: true }))}
        onSubmit={update}
      />
    </FormPage>
  );
}
