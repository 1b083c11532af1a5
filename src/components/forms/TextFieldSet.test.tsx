/*
 * Runs `TextFieldSet` inside a real entry form and checks what ends up in the form's values. The
 * small `Form` hands its values to a mock at each render, so a test acts on the screen and then
 * reads the latest call. Covered are the return key, the first option of a list, refused changes,
 * normalizing, and hints.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { TextInput } from 'react-native';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import { OverlayHost } from '../overlays/OverlayHost';
import { EntryForm } from './EntryForm';
import type { FieldDescriptor } from './FieldDescriptor';
import { TextFieldSet } from './TextFieldSet';
import { useEntryForm } from './useEntryForm';

const actions = { onSubmit: jest.fn(), scrollToBottom: jest.fn(), values: jest.fn() };

/**
 * Starts without any values, so whatever `values()` returns was put there by the fields.
 */
function Form({ fields }: { fields: readonly FieldDescriptor[] }) {
  const form = useEntryForm<Record<string, unknown>>(formConstants.editPayee, {
    initialValues: {},
  });
  actions.values(form.values);
  return (
    <OverlayHost>
      <EntryForm form={form}>
        <TextFieldSet textFields={fields} {...actions} />
      </EntryForm>
    </OverlayHost>
  );
}

const draw = (...fields: FieldDescriptor[]) => render(<Form fields={fields} />);
/**
 * The values of the latest render; earlier renders are still in the mock and may lack what an
 * effect filled in.
 */
const values = () => actions.values.mock.lastCall?.[0];

test('the return key leads from field to field and submits at the end', () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  draw({ name: 'a', label: 'A' }, { name: 'b', label: 'B' }, { name: 'c', label: 'C' });

  // Position 0 of 0 to 2: the focus moves to B, and nothing scrolls yet.
  fireEvent(screen.getByLabelText('A'), 'submitEditing');
  expect(focus).toHaveBeenCalledTimes(1);
  expect(actions.scrollToBottom).not.toHaveBeenCalled();

  // Position 1 is the last but one, so it scrolls and then moves the focus to C.
  fireEvent(screen.getByLabelText('B'), 'submitEditing');
  expect(focus).toHaveBeenCalledTimes(2);
  expect(actions.scrollToBottom).toHaveBeenCalled();
  expect(actions.onSubmit).not.toHaveBeenCalled();

  fireEvent(screen.getByLabelText('C'), 'submitEditing');
  expect(actions.onSubmit).toHaveBeenCalled();
});

test('a drop-down list begins with its first option, unless told otherwise', () => {
  const list = { type: 'SELECTLIST', options: ['Daily', 'Weekly'] };
  draw(
    { ...list, name: 'chosen' },
    { ...list, name: 'open', defaultIndex: -1, placeholder: 'Select' },
  );
  expect(values()).toMatchObject({ chosen: 'Daily' });
  // With -1 no first option is written, so the menu falls back to its placeholder.
  expect(values().open).toBeFalsy();
  screen.getByText('Select');

  // The reset empties the field, which makes the effect in `StoredTextField` choose the first
  // option again.
  act(() => formEvents.reset('editPayee'));
  expect(values()).toMatchObject({ chosen: 'Daily' });
});

test('a refused choice leaves the earlier one', () => {
  draw({
    name: 'payee',
    type: 'SELECTLIST',
    options: ['Light', 'Water'],
    // True means refused. `Light` got in all the same, because the first option is stored without
    // asking `onChange`.
    onChange: next => next === 'Water',
  });
  // Pressing the shown choice opens the list; the next press picks from it.
  fireEvent.press(screen.getByText('Light'));
  fireEvent.press(screen.getByText('Water'));
  expect(values()).toEqual({ payee: 'Light' });
  screen.getByText('Light');
});

test('a form may keep something else than it shows', () => {
  draw({
    name: 'installments',
    label: 'Installments',
    // `012x` loses its letter and becomes the number 12. Text without digits gives 0, which is
    // stored as undefined.
    normalize: typed => Number(typed.replace(/\D/g, '')) || undefined,
  });
  fireEvent.changeText(screen.getByLabelText('Installments'), '012x');
  expect(values()).toEqual({ installments: 12 });
  // The input shows the stored 12 turned back into text, not what was typed.
  expect(screen.getByLabelText('Installments').props.value).toBe('12');
});

test('a hint stands in place of the message', () => {
  draw({ name: 'a', label: 'A', required: true, hint: 'Fish &#38; chips' });
  // The blur marks the field as touched, without which no message would be due anyway.
  fireEvent(screen.getByLabelText('A'), 'blur');
  screen.getByText('Fish & chips');
  expect(screen.queryByText('Required')).toBeNull();
});
