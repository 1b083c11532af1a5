/*
 * Runs all `flows` in one session, one after another, and checks that none leaves a message, a
 * wrong balance or a piece of state to the next. `goThrough` opens and begins each flow, then
 * leaves it by the function it is given: finishing, closing or following a message. The store and
 * the login screen are recorded before the first login and compared after the session has timed
 * out. Then a second customer logs in, and at the end a third takes over the phone.
 */
import { act, screen } from '@testing-library/react-native';
import { hasHardwareAsync } from 'expo-local-authentication';
import { Provider } from 'react-redux';
import { formatMoney } from '@/shared/money/money';
import { appAuthToken } from '@/shared/session/appToken';
import { keptCredentials } from '@/state/actions/session/keptCredentials';
import type { AppState } from '@/state/rootReducer';
import type { App } from '../App';
import { describeScreen, readSnackbars } from '../onScreen';
import { forgetNativeCalls, walk } from '../walk';
import { type Flow, flows, unfold } from './flows';
import { meetNextCustomer } from './nextCustomer';
import { backOut, close, isHome } from './waysHome';
import './plainStore';

/**
 * Filled when the app registers its listener. Jest lifts `jest.mock` above the other statements
 * and lets its factory use outer variables only if their names begin with `mock`.
 */
let mockOpen: (message: object) => void;

jest.mocked(hasHardwareAsync).mockResolvedValue(true);
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: async () => 'this-phone',
  getInitialNotification: async () => null,
  onMessage: () => () => {},
  onNotificationOpenedApp: (_: unknown, listener: typeof mockOpen) => {
    mockOpen = listener;
    // Unsubscribing does nothing, so `mockOpen` stays the listener that was registered last.
    return () => {};
  },
}));

async function openMessage(app: App) {
  await act(async () => mockOpen({ data: { notificationType: 'transaction' } }));
  await app.sees('Request from Keisha');
}

async function askForMoney(app: App) {
  const data = { notificationType: 'quickRequest', senderAccountNumber: '064330815', amount: '5' };
  await act(async () => mockOpen({ data }));
  // The sender is told by the last four digits: 064330815 becomes •••0815.
  await app.sees('Keisha | •••0815');
}

/** The inbox opens over the flow, and the back key leads through both. */
async function leaveByMessage(app: App) {
  await openMessage(app);
  await backOut(app);
}

const inOrder = Object.entries<Flow>(flows);
/**
 * Copied first, because `reverse` changes the array in place and would turn `inOrder` round as
 * well.
 */
const reversed = [...inOrder].reverse();

/** The store, but for what belongs to the phone or to this run of the app. */
function customersState() {
  const state: AppState = screen.UNSAFE_getByType(Provider).props.store.getState();
  // The named slices are dropped from the comparison, except that `auth` and `global` return with
  // one field blanked each. A slice added to the store later is compared without any change here.
  const { traceId, apiKey, businessDate, quickSend, saveUsername, auth, global, ...rest } = state;
  return {
    ...rest,
    auth: { ...auth, state: '' },
    global: { ...global, biometryAuthenticationStatus: null },
  };
}

/** But for the sensor, which Quick Send's set-up switches on for this phone. */
const loginScreen = () => describeScreen().replace(/fingerprint /gi, '');

async function begin(app: App, name: keyof typeof flows) {
  await flows[name].open(app);
  await flows[name].begin(app);
}

walk('no flow leaves anything to the next, and no customer to the next', async ({ app }) => {
  await app.sees('Forgot Password?');
  await app.press('Remember Me');
  await app.wait(1000);
  // Taken after "Remember Me" is pressed and things have settled, so that this choice does not
  // count as a trace of the customer.
  const beforeAnybody = { state: customersState(), screen: loginScreen() };
  await app.logIn();
  await app.press('Dismiss');

  // Some ways lead from one flow through another, and home from there.
  await begin(app, 'bill');
  await app.press('Add New Payee');
  await flows.payee.begin(app);
  await flows.payee.finish(app);
  await close(app);

  await begin(app, 'transfer');
  await openMessage(app);
  await app.press('Request from Keisha', 'Send with Quick', 'Setup Quick Send', 'Enable');
  await app.type('Username', 'jane.brown');
  await app.type('Password', 'Sunshine1');
  await app.press('Verify', 'Quick Send Account', 'CHEQUING', 'Select Account');
  await flows.quickSend.begin(app);
  await app.goBack();
  await app.goBack();
  expect(isHome()).toBe(true);

  // Shared by both finishing rounds, so the costs add up. After a flow that costs 500 the account
  // must show 73,500.00, and the next cost comes off that.
  let balance = 74_000;
  async function finish(_: App, flow: Flow) {
    await flow.finish?.(app);
    await close(app);
    // Only a flow without a cost skips the check; a cost of 0 would still have the balance looked
    // up.
    if (flow.cost === undefined) return;
    balance -= flow.cost;
    await unfold(app, 'Bank Accounts', '•••8265');
    await app.sees(formatMoney(balance));
  }

  async function goThrough(order: typeof inOrder, leave: typeof finish) {
    for (const [name, flow] of order) {
      await flow.open(app);
      // Read right after opening, when a message can only come from the flow before or be this
      // flow's own `notice`.
      const leftOver = readSnackbars().filter(message => message !== flow.notice);
      expect({ name, leftOver }).toEqual({ name, leftOver: [] });
      await flow.begin(app);
      await leave(app, flow);
      forgetNativeCalls();
    }
  }

  // Going forward and then backward gives each pair of neighbours both orders: A, B, C and then C,
  // B, A. The middle round abandons the flows, the other two finish them.
  await goThrough(inOrder, finish);
  await goThrough(reversed, leaveByMessage);
  await goThrough(reversed, finish);

  await begin(app, 'transfer');
  // Twelve minutes without a press, in the middle of a transfer, must end the session without
  // anybody logging out.
  await app.wait(12 * 60_000);
  await app.sees('Forgot Password?');
  await app.wait(10_000);
  expect({ state: customersState(), screen: loginScreen() }).toEqual(beforeAnybody);
  expect(await appAuthToken.getSessionToken()).toBeNull();
  expect(keptCredentials.areKept()).toBe(false);

  await app.logIn('somebody.else');
  await goThrough(inOrder, close);
  await app.press('Menu', 'Money Services', 'Pension Calculator');
  await app.sleep(10);
  await app.noLongerSees('Pension Calculator');
  await app.hasTyped('USERNAME', 'somebody.else');
  // Stays last, because it replaces the bank and relies on the Quick Send and sensor set-up made
  // above.
  await meetNextCustomer(app, () => askForMoney(app));
});
