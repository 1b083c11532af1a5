import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setRootedStatus } from '../state/actions/global/global';
import { createAppStore } from '../state/store';
import { AppRouter } from './AppRouter';

test('a rooted phone gets a notice in place of the app', () => {
  const store = createAppStore();
  const app = (
    <Provider store={store}>
      <AppRouter />
    </Provider>
  );
  store.dispatch(setRootedStatus(true));
  render(app);
  expect(screen.getByText('Device Not Secure')).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
