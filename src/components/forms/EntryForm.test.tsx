import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { Text } from 'react-native';
import { date } from '@/shared/dates/dates';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import { NextPageButton } from '../NextPageButton';
import { EntryForm } from './EntryForm';
import type { FieldDescriptor } from './FieldDescriptor';
import { TextFieldSet } from './TextFieldSet';
import { useEntryForm } from './useEntryForm';

/** A whole form as a screen writes it. */
type Payee = { accountNumber: string; amount: string; nickname: string };

const fields: readonly FieldDescriptor[] = [
  {
    name: 'accountNumber',
    label: 'Account Number',
    type: 'NUMERIC',
    maxLength: 9,
    required: true,
  },
  { name: 'amount', label: 'Amount', isCurrency: true, type: 'NUMERIC' },
  { name: 'nickname', label: 'Nickname' },
];

const validate = ({ nickname }: Payee) => ({
  nickname: nickname ? '' : 'Please enter a nickname.',
});

function PayeeForm({ save }: { save: (payee: Payee) => void }) {
  const form = useEntryForm(formConstants.addpayee, {
    initialValues: { accountNumber: '', amount: '', nickname: '' },
    validate,
  });
  const submit = () => form.isValid && save(form.values);

  return (
    <EntryForm form={form}>
      <TextFieldSet textFields={fields} onSubmit={submit} />
      <NextPageButton text="Save" isDisabled={!form.isValid} onSubmit={submit} />
    </EntryForm>
  );
}

const field = (label: string) => screen.getByLabelText(label);
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);

test('what is typed is saved once it is valid', () => {
  const save = jest.fn();
  render(<PayeeForm save={save} />);
  fireEvent.press(screen.getByText('SAVE'));
  expect(save).not.toHaveBeenCalled();

  type('Account Number', '123456789');
  type('Amount', '5789');
  type('Nickname', 'Light bill');
  fireEvent(field('Nickname'), 'submitEditing');
  expect(save).toHaveBeenCalledWith({
    accountNumber: '123456789',
    amount: '57.89',
    nickname: 'Light bill',
  });
});

test('a field says what is wrong once it has been left', () => {
  render(<PayeeForm save={jest.fn()} />);
  expect(screen.queryByText('Please enter a nickname.')).toBeNull();
  fireEvent(field('Nickname'), 'blur');
  fireEvent(field('Account Number'), 'blur');
  screen.getByText('Please enter a nickname.');
  screen.getByText('Required');

  type('Nickname', 'Light bill');
  expect(screen.queryByText('Please enter a nickname.')).toBeNull();
});

test('other code resets or changes the form by its name', () => {
  render(<PayeeForm save={jest.fn()} />);
  type('Nickname', 'Light bill');
  expect(formEvents.textOf('addpayee', 'nickname')).toBe('Light bill');

  act(() => formEvents.change('addpayee', 'accountNumber', '42'));
  expect(field('Account Number').props.value).toBe('42');

  act(() => formEvents.reset('addpayee'));
  expect(field('Nickname').props.value).toBe('');
  expect(field('Account Number').props.value).toBe('');

  screen.unmount();
  expect(formEvents.textOf('addpayee', 'nickname')).toBe('');
});

function EditForm() {
  const form = useEntryForm<{ nickname: string; startDate?: unknown }>(formConstants.editPayee, {
    initialValues: { nickname: '' },
  });
  return (
    <EntryForm form={form}>
      <TextFieldSet textFields={[{ name: 'nickname', label: 'Nickname' }, { name: 'extra' }]} />
      <Text>{form.isPristine ? 'unchanged' : 'changed'}</Text>
      <Text
        onPress={() => form.initialize({ nickname: 'Light bill', startDate: date('2024-03-05') })}
      >
        Load
      </Text>
      <Text onPress={() => form.change('startDate', date('2024-03-05'))}>Choose</Text>
    </EntryForm>
  );
}

test('a form filled anew is changed until its values are back', () => {
  render(<EditForm />);
  fireEvent.press(screen.getByText('Load'));
  expect(field('Nickname').props.value).toBe('Light bill');
  screen.getByText('unchanged');

  type('Nickname', 'Light');
  screen.getByText('changed');
  fireEvent.press(screen.getByText('Choose'));
  type('Nickname', 'Light bill');
  screen.getByText('unchanged');
});
