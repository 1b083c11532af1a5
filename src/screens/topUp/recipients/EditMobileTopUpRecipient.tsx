/*
 * Edits one recipient passed in by the scene that opened it, together with the merchant's fields.
 * The form starts with values for all those fields but shows only the phone number for editing;
 * the nickname and carrier appear disabled. Updating and deleting are handed to the thunks in
 * `changeRecipient`, which ask for confirmation first.
 */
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
  initialValuesOf,
  type MerchantValues,
  payeeChanges,
} from '@/shared/products/merchantFields';
import { phoneFieldOf, serviceProviderOf } from '@/shared/products/topUpRecipients';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { onDeleteRecipient, onUpdateRecipient } from './changeRecipient';
import { mobileNumberProblem } from './recipientProblems';

/** Changes a recipient's number. Its nickname, carrier and other fields stay as they are. */
export function EditMobileTopUpRecipient() {
  const dispatch = useAppDispatch();
  const { selectedRecipient: recipient, fields } = usePassedProps(
    sceneNames.EDIT_MOBILE_TOP_UP_RECIPIENT,
  );
  const payees = useAppSelector(state => state.billPayee.billPayeeAccounts);
  // The recipient is left out of the list it is checked against; otherwise its own present number
  // would count as already in use.
  const others = payees.filter(payee => payee.payeeId !== recipient.payeeId);
  // The phone field's name depends on the merchant, so it is looked up by `bnfId` and then used
  // for validating and for picking the field to show.
  const phone = phoneFieldOf(recipient.bnfId);
  // The values cover the hidden fields too, as `payeeChanges` works from the merchant's whole list
  // of fields.
  const form = useEntryForm<MerchantValues>(formConstants.editMobileTopUpRecipient, {
    initialValues: initialValuesOf(fields, recipient),
    validate: values => ({ [phone]: mobileNumberProblem(values[phone] ?? '', others) }),
  });
  // An untouched form can't be sent, even if its number is valid.
  const canUpdate = form.isValid && !form.isPristine;
  // The check is repeated here because submitting from the text field calls `update` without
  // passing through the button.
  const update = () =>
    canUpdate && dispatch(onUpdateRecipient(payeeChanges(recipient, fields, form.values)));

  return (
    <FormPage
      form={form}
      footer={
        <EditButtons
          canUpdate={canUpdate}
          onUpdate={update}
          onDelete={() => dispatch(onDeleteRecipient(recipient, 'Edit'))}
        />
      }
    >
      <TextFieldSet
        textFields={fields.map(describeMerchantField).filter(({ name }) => name === phone)}
        onSubmit={update}
      />
      <ShownField label="Recipient Nickname" value={recipient.payeeNickname} isDisabled />
      <ShownField label="Service Provider" value={serviceProviderOf(recipient)} isDisabled />
    </FormPage>
  );
}
