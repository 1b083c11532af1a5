/*
 * Drives forms through their fields and buttons, as a customer would, and looks at what is saved,
 * shown or enabled. Three small forms serve for it: one with rules of its own, one that is filled
 * again later, and one whose name is checked by a promise that the test settles. They cover when
 * messages appear, access by the form's name, when a form counts as changed, and answers that
 * arrive late.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { Text } from 'react-native';
import { date } from '@/shared/dates/dates';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import { NextPageButton } from '../buttons/NextPageButton';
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

/**
 * An empty message means that nothing is wrong, so the key can stay in the result.
 */
const validate = ({ nickname }: Payee) => ({
  nickname: nickname ? '' : 'Please enter a nickname.',
});

function PayeeForm({ save }: { save: (payee: Payee) => void }) {
  const form = useEntryForm(formConstants.addpayee, {
    initialValues: { accountNumber: '', amount: '', nickname: '' },
    validate,
  });
  // Tested here as well as on the button, since submitting from the keyboard goes past the
  // button's disabled state.
  const submit = () => form.isValid && save(form.values);

  return (
    <EntryForm form={form}>
      <TextFieldSet textFields={fields} onSubmit={submit} />
      <NextPageButton text="Save" isDisabled={!form.isValid} onSubmit={submit} />
    </EntryForm>
  );
}

/**
 * Fields are found by the label that a screen reader gets, so a label that changes breaks these
 * tests.
 */
const field = (label: string) => screen.getByLabelText(label);
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);

test('what is typed is saved once it is valid', () => {
  const save = jest.fn();
  render(<PayeeForm save={save} />);
  // The form is still empty, so this press must have no effect.
  fireEvent.press(screen.getByText('SAVE'));
  expect(save).not.toHaveBeenCalled();

  type('Account Number', '123456789');
  // An amount is typed from the cents up, so 5789 is stored as 57.89.
  type('Amount', '5789');
  type('Nickname', 'Light bill');
  // The submit key of the last field saves without the button being pressed.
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
  // One field fails by the form's `validate`, the other by its own `required`; both stay silent
  // until they are left.
  fireEvent(field('Nickname'), 'blur');
  fireEvent(field('Account Number'), 'blur');
  screen.getByText('Please enter a nickname.');
  screen.getByText('Required');

  // The message goes as soon as the text is right, without leaving the field again.
  type('Nickname', 'Light bill');
  expect(screen.queryByText('Please enter a nickname.')).toBeNull();
});

test('other code resets or changes the form by its name', () => {
  render(<PayeeForm save={jest.fn()} />);
  type('Nickname', 'Light bill');
  expect(formEvents.textOf('addpayee', 'nickname')).toBe('Light bill');

  // The change comes from outside any event of the testing library, so `act` is needed for the
  // render to be finished before the check.
  act(() => formEvents.change('addpayee', 'accountNumber', '42'));
  expect(field('Account Number').props.value).toBe('42');

  act(() => formEvents.reset('addpayee'));
  expect(field('Nickname').props.value).toBe('');
  expect(field('Account Number').props.value).toBe('');

  // An unmounted form no longer answers to its name, and its text reads as empty.
  screen.unmount();
  expect(formEvents.textOf('addpayee', 'nickname')).toBe('');
});

function EditForm() {
  // `startDate` is missing from the initial values and arrives only with `initialize`. The `extra`
  // field never has a value, and must not make the form count as changed.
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
  // Stores the same day from a separate call of `date`, so the form can only be unchanged again if
  // dates are compared by their value.
  fireEvent.press(screen.getByText('Choose'));
  type('Nickname', 'Light bill');
  screen.getByText('unchanged');
});

function UsernameForm({ ask, send }: Record<'ask' | 'send', jest.Mock>) {
  const form = useEntryForm(formConstants.createUsername, {
    initialValues: { username: '' },
    asyncValidate: { username: ask },
  });
  // Nothing is sent unless the check answers true. What `send` returns becomes the message under
  // the field; undefined leaves none.
  async function next() {
    if (!(await form.validateAsync())) return;
    form.setSubmitErrors({ username: send(form.values.username) });
  }
  return (
    <EntryForm form={form}>
      <TextFieldSet textFields={[{ name: 'username', label: 'Username', required: true }]} />
      <NextPageButton text="Next" isDisabled={!form.isValid} onSubmit={next} />
    </EntryForm>
  );
}

describe('what only the bank knows', () => {
  const taken = 'Username not available.';

  /** The bank answers when the test says so. */
  function open() {
    // Keeps the resolver of each question by the name asked about, so a test can answer in any
    // order. A second question about the same name would replace the first resolver.
    const waiting = new Map<string, (message?: string) => void>();
    const ask = jest.fn(
      (name: string) => new Promise<string | undefined>(answer => waiting.set(name, answer)),
    );
    const send = jest.fn();
    render(<UsernameForm ask={ask} send={send} />);
    // The async `act` also waits for what the form does after the promise has settled.
    const answer = (name: string, message?: string) =>
      act(async () => waiting.get(name)?.(message));
    return { ask, send, answer };
  }

  const leave = () => fireEvent(field('Username'), 'blur');
  const pressNext = () => act(async () => fireEvent.press(screen.getByText('NEXT')));

  test('is asked when a sound field is left, and holds the form until that changes', async () => {
    const { ask, answer } = open();
    // The field is required and empty, so its own rule fails and the question isn't asked.
    leave();
    expect(ask).not.toHaveBeenCalled();

    type('Username', 'marlon');
    leave();
    await answer('marlon', taken);
    screen.getByText(taken);
    expect(screen.getByRole('button')).toBeDisabled();

    // Another text drops the answer about the old one, and the button works again before anything
    // new is asked.
    type('Username', 'marlon2');
    expect(screen.queryByText(taken)).toBeNull();
    expect(screen.getByRole('button')).toBeEnabled();
  });

  test('an answer about an earlier text neither sends nor marks the present one', async () => {
    const { send, answer } = open();
    // Two questions are open when the text becomes "kirk": one from leaving "marlon", one from
    // pressing the button with "jane". The refusal of the first must not show, and the approval of
    // the second must not send.
    type('Username', 'marlon');
    leave();
    type('Username', 'jane');
    await pressNext();
    type('Username', 'kirk');
    await answer('marlon', taken);
    await answer('jane');
    expect(send).not.toHaveBeenCalled();
    expect(screen.queryByText(taken)).toBeNull();
  });

  test('leaving the field for the button asks once, and sends after the answer', async () => {
    const { ask, send, answer } = open();
    type('Username', 'jane');
    // Leaving the field has started the question; the press has to wait for that same answer, so
    // `ask` is called once.
    leave();
    await pressNext();
    expect(send).not.toHaveBeenCalled();
    await answer('jane');
    expect([ask.mock.calls, send.mock.calls]).toEqual([[['jane']], [['jane']]]);
  });

  test('what is refused on sending stands under a field that was never left', async () => {
    const { send, answer } = open();
    send.mockReturnValue('Refused.');
    type('Username', 'jane');
    await pressNext();
    await answer('jane');
    screen.getByText('Refused.');

    // Typing the refused name again doesn't bring the message back: the first change removed it
    // for good.
    type('Username', 'jan');
    type('Username', 'jane');
    expect(screen.queryByText('Refused.')).toBeNull();
  });
});
