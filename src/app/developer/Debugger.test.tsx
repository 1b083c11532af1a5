import { fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Provider } from 'react-redux';
import { networkLog } from '@/networkRequests/networkLog';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { Debugger } from './Debugger';

test('nothing secret can be read in the panel', () => {
  const store = createAppStore();
  store.dispatch({ type: actionTypes.SET_API_KEY, payload: '123456' });
  render(
    <Provider store={store}>
      <Debugger />
    </Provider>,
  );
  networkLog.LogRequest({
    url: '/login',
    method: 'POST',
    request: {
      headers: { Authorization: 'Bearer secret' },
      body: { username: 'ann', password: 'hunter2' },
    },
  });
  const sections = [
    'Open tools',
    'Network Logger',
    '/login',
    'Request Headers - 1',
    'Store Viewer',
  ];
  for (const name of sections) fireEvent.press(screen.getByRole('button', { name }));

  expect(screen.getByText(/"username": "ann"/)).toBeOnTheScreen();
  expect(screen.getByText(/"apiKey": "•+"/)).toBeOnTheScreen();
  expect(screen.queryByText(/hunter2|Bearer|123456/)).toBeNull();
});

function StartingApp() {
  useLayoutEffect(() => void networkLog.LogRequest({ url: '/featureToggle', method: 'GET' }), []);
  return <Debugger />;
}

test('the log has the requests of the start-up', () => {
  render(<StartingApp />);
  fireEvent.press(screen.getByRole('button', { name: 'Open tools' }));
  fireEvent.press(screen.getByRole('button', { name: 'Network Logger' }));

  expect(screen.getByText('/featureToggle')).toBeOnTheScreen();
});
