import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectBank } from '@tests/bank/connectBank';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { PopupSnackbar } from '@/components/snackbars/PopupSnackbar';
import { clipboard } from '@/platform/otherApps/clipboard';
import { resyncToken } from '@/state/actions/auth/resyncToken';
import { createAppStore } from '@/state/store';
import { RSAPopupModal } from './RSAPopupModal';

const bank = connectBank();

async function openResync() {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <OverlayHost>
        <RSAPopupModal />
        <PopupSnackbar />
      </OverlayHost>
    </Provider>,
  );
  await act(async () => void store.dispatch(resyncToken()));
  return store;
}

function give(code: string, button: string) {
  fireEvent.changeText(screen.getByLabelText('RSA INPUT FIELD'), code);
  fireEvent.press(screen.getByRole('button', { name: `${button} Button` }));
}

test('a token is set right by two codes, and a wrong one is asked for again', async () => {
  const firstAnswers = [
    { status: 401, body: { status: '401' } },
    { body: { authenticationToken: 'a' } },
  ];
  bank.answer('POST /api/rsa/user/token/resync', () => firstAnswers.shift() ?? { status: 500 });
  bank.answer('POST /api/rsa/user/token/resync/next', {});
  bank.answer('GET /api/rsa/user/token/info', { body: { hasToken: true, resyncRequired: false } });
  const { getState } = await openResync();

  expect(screen.getByText('Token Resync')).toBeOnTheScreen();
  give('111111', 'Next');
  expect(await screen.findByText(/^The token code entered was incorrect/)).toBeOnTheScreen();
  give('222222', 'Next');
  expect(await screen.findByText('Enter New Token')).toBeOnTheScreen();
  give('333333', 'Resync');

  expect(await screen.findByText('Your token was successfully resynced!')).toBeOnTheScreen();
  expect(bank.calls.find(({ path }) => path.endsWith('resync/next'))?.body).toEqual({
    authenticationToken: 'a',
    tokenCode: '333333',
  });
  await waitFor(() => expect(getState().tokenInfo.resyncRequired).toBe(false));
  expect(getState().tokenResync.wasDismissed).toBe(false);
});

test('who gives no code has put it off', async () => {
  const { getState } = await openResync();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Cancel Button' })));
  expect(getState().tokenResync.wasDismissed).toBe(true);
});

test.each([
  ['six digits', '123456', '123456'],
  ['seven digits', '1234567', ''],
  ['digits with a blank', '123 456', '123456'],
])('%s from the clipboard', async (_, copied, shown) => {
  jest.spyOn(clipboard, 'getText').mockResolvedValue(copied);
  await openResync();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Paste Token' })));
  expect(screen.getByLabelText('RSA INPUT FIELD')).toHaveDisplayValue(shown);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Cancel Button' })));
});
