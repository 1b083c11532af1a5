import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setRootedStatus } from '@/state/actions/global/global';
import { createAppStore } from '@/state/store';
import { AppRouter } from './AppRouter';

jest.mock('./startUp', () => ({ startUp: async () => undefined }));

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
