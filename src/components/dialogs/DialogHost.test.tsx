import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { PopupModal, type PopupModalData } from '@/shared/overlays';
import { toggleActiveModal } from '@/state/actions/global/modal';
import { logout } from '@/state/actions/session/logout';
import { createAppStore } from '@/state/store';
import { OverlayHost } from '../overlays/OverlayHost';
import { DialogHost } from './DialogHost';
import { useDialogForm } from './useDialogForm';

jest.useFakeTimers();
const readingTime = 500;

const catalogue: Record<string, PopupModalData> = {
  Logout: { header: 'Named dialog', yesButtonText: 'Okay' },
  Reset: {
    header: 'Header of the entry',
    body: 'Body of the entry',
    yesButtonText: 'Okay',
    withCustomData: (_, props) => ({ header: `For ${props ?? 'everybody'}` }),
  },
};

function open() {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <OverlayHost>
        <DialogHost findDialog={name => catalogue[name]} />
      </OverlayHost>
    </Provider>,
  );
  return store;
}

const show = (...dialog: Parameters<typeof PopupModal.show>) =>
  act(() => PopupModal.show(...dialog));
const press = (button: string) =>
  fireEvent.press(screen.getByRole('button', { name: `${button} Button` }));
const pressBackKey = () => act(() => void dispatchEvent(new Event('popstate')));
function goBack() {
  act(() => jest.advanceTimersByTime(readingTime));
  pressBackKey();
}

test('a dialog that another one opens stays, whichever way it was opened', () => {
  const store = open();
  show({
    header: 'First',
    yesButtonText: 'Next',
    yesButtonAction: () => PopupModal.show({ header: 'Second', yesButtonText: 'More' }),
  });
  press('Next');
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeOnTheScreen();

  show({
    header: 'Third',
    yesButtonText: 'Next',
    onDismiss: () => store.dispatch(toggleActiveModal('Logout')),
  });
  press('Next');
  expect(screen.getByText('Named dialog')).toBeOnTheScreen();
  press('Okay');
  expect(screen.queryByText('Named dialog')).toBeNull();
});

test('what an entry works out goes before what it is shown with, and that before its own', () => {
  const store = open();
  show('Reset', { header: 'Shown with', body: 'Shown with' });
  expect(screen.getByText('For everybody')).toBeOnTheScreen();
  expect(screen.getByText('Shown with')).toBeOnTheScreen();
  press('Okay');
  act(() => void store.dispatch(toggleActiveModal('Reset', 'Ann')));
  expect(screen.getByText('For Ann')).toBeOnTheScreen();
  expect(screen.getByText('Body of the entry')).toBeOnTheScreen();
});

test('a dialog that cannot be dismissed stays, though its buttons act', () => {
  open();
  const did = jest.fn();
  show({
    header: 'Stay',
    isDismissible: false,
    onDismiss: () => did('dismissed'),
    yesButtonText: 'Yes',
    yesButtonAction: () => did('yes'),
    noButtonText: 'No',
    noButtonAction: () => did('no'),
  });
  press('Yes');
  press('No');
  expect(screen.getByText('Stay')).toBeOnTheScreen();
  expect(did.mock.calls).toEqual([['yes'], ['no']]);
});

test('back key says no, except where that button is a choice of its own', () => {
  open();
  const said = jest.fn();
  const question = {
    header: 'Sure?',
    noButtonText: 'No',
    noButtonAction: () => said('no'),
    onDismiss: () => said('dismissed'),
  };
  show(question);
  goBack();
  show({ ...question, isNoButtonAChoice: true });
  goBack();
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(said.mock.calls).toEqual([['dismissed'], ['no'], ['dismissed']]);
});

test('back key closes what is on top, then what it covered', () => {
  const store = open();
  act(() => void store.dispatch(toggleActiveModal('Logout')));
  show({ header: 'On top' });
  expect(screen.queryByText('Named dialog')).toBeNull();
  goBack();
  expect(screen.getByText('Named dialog')).toBeOnTheScreen();
  goBack();
  expect(screen.queryByText('Named dialog')).toBeNull();
});

test('a disabled button waits until it is enabled', () => {
  open();
  const submit = jest.fn();
  show({ header: 'Form', yesButtonText: 'Send', yesButtonAction: submit });
  act(() => PopupModal.Helpers.disablePrimaryButton());
  press('Send');
  expect(submit).not.toHaveBeenCalled();
  act(() => PopupModal.Helpers.disablePrimaryButton(false));
  press('Send');
  expect(submit).toHaveBeenCalledTimes(1);
});

test('a late change to a dialog that is gone opens nothing', () => {
  open();
  act(() => PopupModal.Helpers.disablePrimaryButton());
  expect(screen.queryByRole('button')).toBeNull();
  act(() => PopupModal.Helpers.updateModal({ header: 'News' }));
  expect(screen.getByText('News')).toBeOnTheScreen();
  act(() => PopupModal.Helpers.dismissModal());
  act(() => PopupModal.Helpers.updateModal({ header: 'News' }));
  expect(screen.queryByText('News')).toBeNull();
});

function Nickname({ save }: { save: (nickname: string) => void }) {
  const [nickname, setNickname] = useState('');
  const submit = useDialogForm({
    isComplete: nickname !== '',
    error: nickname === 'x' ? 'Too short' : undefined,
    onSubmit: () => save(nickname),
  });
  return (
    <>
      <Text>Nickname</Text>
      <TextInput
        aria-label="Nickname"
        value={nickname}
        onChangeText={setNickname}
        onSubmitEditing={submit}
      />
    </>
  );
}

test('a body with a field says when the button works, and what it sends', () => {
  open();
  const save = jest.fn();
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Nickname'), text);
  show({ body: <Nickname save={save} />, yesButtonText: 'Save' });
  press('Save');
  expect(save).not.toHaveBeenCalled();

  type('x');
  expect(screen.getByText('Too short')).toBeOnTheScreen();
  type('Rent');
  fireEvent(screen.getByLabelText('Nickname'), 'submitEditing');
  expect(save.mock.calls).toEqual([['Rent']]);
  expect(screen.queryByLabelText('Nickname')).toBeNull();
});

describe('a dialog that is awaited', () => {
  const question = { header: 'Sure?', yesButtonText: 'Yes', noButtonText: 'No' };
  const showAnother = () => PopupModal.show({ header: 'Another', yesButtonText: 'Yes' });

  function ask<Answer>(asking: () => Promise<Answer>) {
    const asked: { answer?: Promise<Answer> } = {};
    act(() => {
      asked.answer = asking();
    });
    return asked.answer;
  }

  test.each<[string, PopupModalData, () => void, string]>([
    ['the primary button', {}, () => press('Yes'), 'yes'],
    ['a button that opens another', { onDismiss: showAnother }, () => press('Yes'), 'yes'],
    ['the secondary button', {}, () => press('No'), 'no'],
    ['back key', {}, goBack, 'no'],
    ['back key, where no is a choice', { isNoButtonAChoice: true }, goBack, 'none'],
  ])('answers for %s', async (_, changes, end, button) => {
    open();
    const answer = ask(() => PopupModal.ask(question, changes));
    end();
    expect(await answer).toBe(button);
  });

  test('is not confirmed by a yes to the dialog that replaced it', async () => {
    open();
    const isConfirmed = ask(() => PopupModal.confirm(question));
    act(showAnother);
    press('Yes');
    expect(await isConfirmed).toBe(false);
  });

  test('ends with the session, and at once where the catalogue lacks it', async () => {
    const store = open();
    const answer = ask(() => PopupModal.ask('Logout'));
    await act(async () => store.dispatch(logout()));
    expect(await answer).toBe('none');
    expect(await ask(() => PopupModal.ask('SignUp'))).toBe('none');
  });

  test.each([
    ['Yes', { button: 'yes', fields: 'Rent' }],
    ['No', { button: 'no' }],
  ])('gives what was typed only with the primary button: %s', async (button, expected) => {
    open();
    const answer = ask(() =>
      PopupModal.askForFields<string>(question, submit => <Nickname save={submit} />),
    );
    fireEvent.changeText(screen.getByLabelText('Nickname'), 'Rent');
    press(button);
    expect(await answer).toEqual(expected);
  });
});
