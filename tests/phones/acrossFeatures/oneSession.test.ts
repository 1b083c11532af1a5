import { act, screen } from '@testing-library/react-native';
import { hasHardwareAsync } from 'expo-local-authentication';
import { Provider } from 'react-redux';
import { formatMoney } from '@/shared/money/money';
import { appAuthToken } from '@/shared/session/appToken';
import { keptCredentials } from '@/state/actions/session/keptCredentials';
import type { AppState } from '@/state/rootReducer';
import type { App } from '../App';
import { findControl, findTexts } from '../onScreen';
import { walk } from '../walk';
import { type Flow, flows, unfold } from './flows';
import './plainStore';

let mockOpen: (message: object) => void;

jest.mocked(hasHardwareAsync).mockResolvedValue(true);
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: async () => 'this-phone',
  getInitialNotification: async () => null,
  onMessage: () => () => {},
  onNotificationOpenedApp: (_: unknown, listener: typeof mockOpen) => {
    mockOpen = listener;
    return () => {};
  },
}));

const isHome = () => findControl('Log Out') !== undefined;

async function backOut(app: App) {
  for (let presses = 0; presses < 6 && !isHome(); presses += 1) {
    await app.goBack();
    if (findTexts('Are you sure')[0]) await app.press('Yes');
  }
  expect(isHome()).toBe(true);
}

async function openMessage(app: App) {
  await act(async () => mockOpen({ data: { notificationType: 'transaction' } }));
  await app.sees('Request from Keisha');
}

const close = (app: App, flow: Flow) =>
  flow.isLeftOnlyBackwards ? backOut(app) : app.press('Close', 'Yes');

/** The inbox opens over the flow, and the back key leads through both. */
async function leaveByMessage(app: App) {
  await openMessage(app);
  await backOut(app);
}

const inOrder: readonly Flow[] = Object.values(flows);
const reversed = [...inOrder].reverse();

/** The store, but for what belongs to the phone or to this run of the app. */
function customersState() {
  const state: AppState = screen.UNSAFE_getByType(Provider).props.store.getState();
  const { traceId, apiKey, businessDate, quickSend, saveUsername, auth, global, ...rest } = state;
  return {
    ...rest,
    auth: { ...auth, state: '' },
    global: { ...global, biometryAuthenticationStatus: null },
  };
}

walk('no flow leaves anything to the next, and no customer to the next', async ({ app }) => {
  await app.sees('Forgot Password?');
  await app.wait(1000);
  const beforeAnybody = customersState();
  await app.logIn();
  await app.press('Dismiss');

  let balance = 74_000;
  async function finish(_: App, flow: Flow) {
    await flow.finish(app);
    if (!flow.cost) return;
    balance -= flow.cost;
    await unfold(app, 'Bank Accounts', '•••8265');
    await app.sees(formatMoney(balance));
  }

  for (const [order, leave] of [
    [inOrder, close],
    [reversed, finish],
    [reversed, leaveByMessage],
    [inOrder, finish],
  ] as const) {
    for (const flow of order) {
      await flow.begin(app);
      expect(findTexts(/successfully|exceeds|error/i)).toHaveLength(0);
      await leave(app, flow);
    }
  }

  // Some ways lead from one flow through another, and home from there.
  await flows.bill.begin(app);
  await app.press('Add New Payee', 'Caribbean Maritime', 'Next');
  await app.type('ACCOUNT NUMBER', '5501');
  await app.type('Bill Nickname', 'College');
  await app.press('Save');
  await app.sees(', Marlon');
  await flows.bill.begin(app);
  await close(app, flows.bill);

  await flows.transfer.begin(app);
  await openMessage(app);
  await app.press('Request from Keisha', 'Send with Quick', 'Setup Quick Send', 'Enable');
  await app.type('Username', 'jane.brown');
  await app.type('Password', 'Sunshine1');
  await app.press('Verify', 'Quick Send Account', 'CHEQUING', 'Select Account');
  await app.sees('Keisha | •••0815');
  await app.hasTyped('For', 'Group dinner');
  await app.goBack();
  await app.goBack();
  expect(isHome()).toBe(true);

  await flows.transfer.begin(app);
  await app.wait(12 * 60_000);
  await app.sees('Forgot Password?');
  await app.wait(10_000);
  expect(customersState()).toEqual(beforeAnybody);
  expect(await appAuthToken.getSessionToken()).toBeNull();
  expect(keptCredentials.areKept()).toBe(false);

  await app.logIn('somebody.else');
  await flows.transfer.begin(app);
});
