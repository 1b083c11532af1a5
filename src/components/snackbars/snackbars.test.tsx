import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupSnackbar as door } from '@/shared/overlays';
import { isFetching, serverError, setTransactionType } from '@/state/actions/global/global';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { ErrorSnackbar } from './ErrorSnackbar';
import { PopupSnackbar } from './PopupSnackbar';

jest.useFakeTimers();

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const show = (...message: Parameters<typeof door.show>) => act(() => door.show(...message));

test('a newer message has its own time, and one without an end stays until it is hidden', () => {
  render(<PopupSnackbar />);
  show('First', door.Duration.MEDIUM);
  wait(4000);
  show('Second', door.Duration.MEDIUM);
  wait(4999);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByText('Second')).toBeNull();

  show('Waiting', door.Duration.INDEFINITE);
  wait(10 ** 9);
  expect(screen.getByText('Waiting')).toBeOnTheScreen();
  act(() => door.hide());
  expect(screen.queryByText('Waiting')).toBeNull();
});

test('the end of one message takes no other away', () => {
  render(<PopupSnackbar />);
  show('First', door.Duration.SHORT);
  wait(2999);
  act(() => {
    door.show('Second');
    jest.advanceTimersByTime(1);
  });
  expect(screen.getByText('Second')).toBeOnTheScreen();

  act(() => {
    const hideThird = door.show('Third');
    door.show('Fourth');
    hideThird();
  });
  expect(screen.getByText('Fourth')).toBeOnTheScreen();
});

test('what a retry has to say stays', () => {
  render(<PopupSnackbar />);
  show('It failed', undefined, { text: 'Retry', onPress: () => door.show('One moment please') });
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(screen.getByText('One moment please')).toBeOnTheScreen();
});

test('of two messages at once the upper one hides the other, which may be longer', () => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <ErrorSnackbar />
      <PopupSnackbar />
    </Provider>,
  );
  act(() => {
    door.show('Your bill payment was not successful.', door.Duration.LONG);
    store.dispatch(serverError());
  });
  expect(screen.getByRole('alert')).toHaveTextContent('Your bill payment was not successful.');
  wait(door.Duration.LONG);
  expect(screen.getByRole('alert')).toHaveTextContent(/We have encountered an error/);
});

test.each([
  ['a message', () => door.show('Saved', door.Duration.LONG)],
  ['a failure', (store: ReturnType<typeof createAppStore>) => store.dispatch(serverError())],
])('a press sends %s away once it can have been read', (_, raise) => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <ErrorSnackbar />
      <PopupSnackbar />
    </Provider>,
  );
  act(() => void raise(store));
  fireEvent.press(screen.getByRole('alert'));
  expect(screen.getByRole('alert')).toBeVisible();
  wait(1000);
  fireEvent.press(screen.getByRole('alert'));
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a message that stands until its cause is gone stays under a press', () => {
  render(<PopupSnackbar />);
  act(() => void door.show('Insufficient funds', door.Duration.INDEFINITE));
  wait(1000);
  fireEvent.press(screen.getByRole('alert'));
  wait(1000);
  expect(screen.getByText('Insufficient funds')).toBeVisible();
});

test('a failure is shown for its whole time once no request runs, and then forgotten', () => {
  const store = createAppStore();
  const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
    act(() => void store.dispatch(action));
  render(
    <Provider store={store}>
      <ErrorSnackbar />
    </Provider>,
  );
  dispatch(serverError());
  wait(3000);
  dispatch(isFetching(true));
  expect(screen.queryByRole('alert')).toBeNull();
  dispatch(isFetching(false));
  wait(4999);
  expect(screen.getByRole('alert')).toHaveTextContent(/We have encountered an error/);
  wait(1);
  expect(store.getState().global.serverError).toBe(false);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a failure that belongs to a scene comes and goes with it', () => {
  let scene: string = sceneNames.ACCOUNT_LISTING;
  const stack = { push() {}, replace() {}, pop() {}, reset() {} };
  const detach = router.attach({ ...stack, routes: () => [{ name: scene }] });
  const open = (name: string) =>
    act(() => {
      scene = name;
      router.moves.send();
    });
  const store = createAppStore();
  const savings = {
    accountNumber: '1',
    accountType: 'SAVINGS',
    currency: 'JMD',
    availableBalance: 5,
  };
  store.dispatch(setTransactionType('Transfer'));
  store.dispatch({ type: actionTypes.SOURCE_ACCOUNT_SELECTED, payload: savings });
  store.dispatch({ type: actionTypes.TRANSFER_CURRENCY_SELECTED, payload: 'JMD' });
  store.dispatch({ type: actionTypes.TRANSFER_AMOUNT_SELECTED, payload: 6 });
  render(
    <Provider store={store}>
      <ErrorSnackbar />
    </Provider>,
  );
  expect(screen.queryByRole('alert')).toBeNull();
  open(sceneNames.TRANSACTION_DETAILS);
  expect(screen.getByRole('alert')).toHaveTextContent(/Amount exceeds available balance/);
  open(sceneNames.ACCOUNT_LISTING);
  expect(screen.queryByRole('alert')).toBeNull();
  detach();
});
