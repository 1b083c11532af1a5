import { InfoIcon } from '@/components/buttons/InfoIcon';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { EntryForm } from '@/components/forms/EntryForm';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { FormTextField } from '@/components/forms/FormTextField';
import { phoneMask } from '@/components/forms/phoneMask';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { formConstants } from '@/shared/formConstants';
import { longText } from './longText';
import { Sample } from './Sample';

const fields: readonly FieldDescriptor[] = [
  { name: 'name', label: 'First and Last Name', placeholder: 'Enter Name', required: true },
  { name: 'account', label: 'Account Number', type: 'NUMERIC', maxLength: 9, icon: <InfoIcon /> },
  { name: 'phone', label: 'Cellphone Number', type: 'NUMERIC', mask: phoneMask },
  { name: 'amount', label: 'Amount', type: 'NUMERIC', placeholder: '0.00', isCurrency: true },
  { name: 'frequency', label: 'Frequency', type: 'SELECTLIST', options: ['Daily', 'Weekly'] },
  { name: 'password', label: 'Password', isPasswordField: true, hint: 'At least 8 characters' },
];

const input = { value: '', onChange() {} };
const message = 'Please enter an Account Number between 0 and 34 digits. Do not enter hyphens.';

export function TextFieldsSection() {
  const form = useEntryForm(formConstants.addpayee, {
    initialValues: { name: '', account: '', phone: '', amount: '', password: '' },
  });

  return (
    <>
      <Sample name="A form: type, leave fields, press return">
        <EntryForm form={form}>
          <TextFieldSet textFields={fields} />
          <NextPageButton text="Next" isDisabled={!form.isValid} onSubmit={form.reset} />
        </EntryForm>
      </Sample>
      <Sample name="Asks the bank, which knows marlon, and refuses whatever is sent">
        <CheckedForm />
      </Sample>
      <Sample name="Wrong">
        <FormTextField
          name="wrong"
          label="Account Number"
          input={{ ...input, value: '12-34' }}
          meta={{ touched: true, error: message }}
        />
      </Sample>
      <Sample name="Disabled">
        <FormTextField
          name="disabled"
          label="Account Number"
          isDisabled
          input={{ ...input, value: '123456789' }}
        />
      </Sample>
      <Sample name="Very long, being checked">
        <FormTextField
          name="long"
          label={longText}
          asyncValidating
          input={{ ...input, value: longText }}
        />
      </Sample>
      <Sample name="A coloured border">
        <FormTextField name="border" label="Nickname" borderColor="#00baf5" input={input} />
      </Sample>
      <Sample name="A message">
        <FormTextField
          name="message"
          placeholder="Type your message"
          isMessageField
          multiline
          hasHint={false}
          maxLength={350}
          input={{ ...input, value: longText }}
        />
      </Sample>
    </>
  );
}

function CheckedForm() {
  const form = useEntryForm(formConstants.createUsername, {
    initialValues: { username: '' },
    asyncValidate: { username: askForUsername },
  });

  async function send() {
    if (await form.validateAsync()) form.setSubmitErrors({ username: 'The bank refused it.' });
  }

  return (
    <EntryForm form={form}>
      <TextFieldSet textFields={[{ name: 'username', label: 'Username', required: true }]} />
      <NextPageButton text="Send" isDisabled={!form.isValid} onSubmit={send} />
    </EntryForm>
  );
}

async function askForUsername(username: string) {
  await new Promise(resolve => setTimeout(resolve, 1000));
  return username === 'marlon' ? 'Username not available.' : undefined;
}
