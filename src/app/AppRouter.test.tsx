import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setRootedStatus } from '@/state/actions/global/global';
import { createAppStore } from '@/state/store';
import { AppRouter } from './AppRouter';
// Read before the tests begin: that takes longer than they wait.
import './restOfApp';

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

test('a press on the login is answered, also before the rest of the app is there', async () => {
  start({ isDeviceRooted: false });
  fireEvent.press(await screen.findByRole('button', { name: 'More ...' }));
  expect(await screen.findByText('ABM Locator')).toBeOnTheScreen();
});
