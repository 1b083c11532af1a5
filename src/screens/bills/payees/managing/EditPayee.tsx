/*
 * Builds a form from the merchant's fields, filled with the stored values of the payee, and offers
 * to update or delete that payee. Edited values are compared with the stored ones to decide
 * whether there is anything to update, and the changes are sent through `onUpdatePayee`. The
 * nickname is displayed but cannot be edited, though it still takes part in the validation.
 */
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { ShownField } from '@/components/forms/ShownField';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { EditButtons } from '@/components/manage/EditButtons';
import { FormPage } from '@/components/manage/FormPage';
import { usePassedProps } from '@/navigation/sceneContext';
import { sceneNames } from '@/routing/sceneNames';
import { formConstants } from '@/shared/formConstants';
import {
  describeMerchantField,
  hasUpdatedFields,
  initialValuesOf,
  type MerchantValues,
  payeeChanges,
} from '@/shared/products/merchantFields';
import type { MerchantField } from '@/shared/types/payments';
import { useAppDispatch } from '@/state/hooks';
import { editedValueProblem, problemsOf, storedNicknameProblem } from '../payeeProblems';
import { onDeletePayee, onUpdatePayee } from './changePayee';

/** Changes what a payee's merchant asks for. The nickname stays. */
export function EditPayee() {
  const dispatch = useAppDispatch();
  const { selectedPayee: payee, fields } = usePassedProps(sceneNames.EDIT_PAYEE);
  // Depends on the stored nickname alone, so typing in the form cannot change it. The result is
  // used twice: in the validation and beside the shown nickname.
  const nicknameProblem = storedNicknameProblem(payee.payeeNickname);
  const form = useEntryForm<MerchantValues>(formConstants.editPayee, {
    initialValues: initialValuesOf(fields, payee),
    // A problem with the stored nickname is reported along with those of the fields, so it counts
    // against the form although no input here can solve it. Showing it next to the nickname tells
    // the customer why Update stays disabled.
    validate: values => ({
      ...problemsOf(fields, values, editedValueProblem),
      nickName: nicknameProblem,
    }),
  });

  return (
    <FormPage
      form={form}
      footer={
        <EditButtons
          canUpdate={form.isValid && hasUpdatedFields(payee, fields, form.values)}
          onUpdate={() => dispatch(onUpdatePayee(payeeChanges(payee, fields, form.values)))}
          onDelete={() => dispatch(onDeletePayee(payee))}
        />
      }
    >
      <TextFieldSet textFields={fields.map(describeEditedField)} />
      <ShownField
        label="Bill Nickname"
        value={payee.payeeNickname}
        isDisabled
        problem={nicknameProblem}
      />
    </FormPage>
  );
}

/**
 * A required field has its hint replaced by a fixed sentence; an optional one keeps the
 * description it got from `describeMerchantField`.
 */
function describeEditedField(merchantField: MerchantField): FieldDescriptor {
  const field = describeMerchantField(merchantField);
  return field.required ? { ...field, hint: 'This field is required.' } : field;
}
