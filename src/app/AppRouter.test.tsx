import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { pushMessages } from '@/platform/services/pushMessages';
import { setRootedStatus } from '@/state/actions/global/global';
import { createAppStore } from '@/state/store';
import { AppRouter } from './AppRouter';
import { startUp } from './startUp';

jest.mock('./startUp');

function start({ isDeviceRooted }: { readonly isDeviceRooted: boolean }) {
  const store = createAppStore();
  store.dispatch(setRootedStatus(isDeviceRooted));
  render(
    <Provider store={store}>
      <AppRouter />
    </Provider>,
  );
}

test('a rooted phone gets a notice in place of the app', async () => {
  start({ isDeviceRooted: true });
  expect(await screen.findByText('Device Not Secure')).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('a press on the login is answered from the first frame', async () => {
  start({ isDeviceRooted: false });
  fireEvent.press(screen.getByRole('button', { name: 'More ...' }));
  expect(await screen.findByText('ABM Locator')).toBeOnTheScreen();
});

test('the app has started up before a message that opened it is reported to the bank', async () => {
  const steps: string[] = [];
  jest.mocked(startUp).mockImplementationOnce(() => {
    steps.push('start');
    return () => {};
  });
  jest.spyOn(pushMessages, 'openedFromClosed').mockImplementationOnce(async () => {
    steps.push('message');
    return null;
  });
  start({ isDeviceRooted: false });
  await screen.findByText('Forgot Password?');
  expect(steps).toEqual(['start', 'message']);
});
