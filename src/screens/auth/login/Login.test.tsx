/*
 * Drives the login screen against a test bank that records calls and gives the answers a test
 * sets. A test types and presses as a customer would, then checks the texts shown, the calls made
 * and the scenes that are open. The answers in beforeEach make a plain login succeed and end at
 * the terms, so a test changes only what it is about. With holdBack an answer waits until the test
 * lets it go, which leaves room for something to happen in between.
 */
import { setTimeout as wait } from 'node:timers/promises';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectBank } from '@tests/bank/connectBank';
import { sessionToken } from '@tests/bank/sessionToken';
import type { Answer } from '@tests/bank/startBank';
import { openScenes } from '@tests/openScenes';
import { Provider } from 'react-redux';
import { DialogHost } from '@/components/dialogs/DialogHost';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { ErrorSnackbar } from '@/components/snackbars/ErrorSnackbar';
import { findDialog } from '@/navigation/dialogs/findDialog';
import { SceneParamsContext } from '@/navigation/sceneContext';
import { developmentSettings } from '@/platform/developmentSettings';
import { opening } from '@/platform/otherApps/opening';
import { credentials, secureStorage } from '@/platform/storage/secureStorage';
import { sceneNames } from '@/routing/sceneNames';
import { appAuthToken } from '@/shared/session/appToken';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { errorMessages } from '@/shared/texts/texts';
import { login } from '@/state/actions/auth/login';
import { overduePeriod, readPasswordPrompt } from '@/state/actions/auth/passwordPrompt';
import { rsaTokenSwitchUnassign } from '@/state/actions/auth/releaseToken';
import { getToggledFeatures } from '@/state/actions/configuration/features';
import { networkConnectivityChanged } from '@/state/actions/global/global';
import { setTraceId } from '@/state/actions/global/startUp';
import {
  openPushMessage,
  setPushNotification,
} from '@/state/actions/notifications/pushNotification';
import { logout } from '@/state/actions/session/logout';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { RSAPopupModal } from '../tokenCode/RSAPopupModal';
import { Login } from './Login';
import { logInWithSensor } from './logIn';

const bank = connectBank();
/**
 * A function rather than a list, because the scenes change while a test waits and have to be read
 * anew at each look.
 */
let scenes: () => string[];

/**
 * The ordinary case: a token with its PIN set and no expiry date. Tests about other tokens spread
 * this and change one thing.
 */
const token = { hasToken: true, isPinSet: true, tokenSerialNumber: '1' };
/**
 * The session travels in the authorization header, not in the body. The claims are spread last, so
 * a test can replace a default or take it away with undefined.
 */
const accepted = (claims = {}): Answer => ({
  headers: {
    authorization: sessionToken({
      role: 'RSA_USER_ROLE',
      crmId: '7',
      lifetime: 300_000,
      ...claims,
    }),
  },
});

beforeEach(async () => {
  developmentSettings().permissions = {};
  // Storage and development settings outlast a test, so a remembered username or a stored session
  // would otherwise change how the next one starts.
  await AsyncStorage.clear();
  await appAuthToken.deleteSessionToken();
  bank.answerEverything({ body: [] });
  bank.answer('GET /api/appUpdates', { body: {} });
  bank.answer('POST /api/login', accepted());
  bank.answer('GET /api/rsa/user/token/info', { body: token });
  bank.answer('GET /api/termsAndConditions', { body: { lastUpdated: 'May', mainSections: [] } });

  scenes = openScenes('Login').names;
});

/**
 * The hosts stand beside the login because the tests also look for dialogs, snackbars and the
 * token code popup. A test that passes its own store can open the login a second time with the
 * state that the first one left.
 */
async function openLogin(params?: { autoLoginWithBiometric: boolean }, store = createAppStore()) {
  store.dispatch(setTraceId());
  render(
    <Provider store={store}>
      <OverlayHost>
        <SceneParamsContext value={params}>
          <Login />
        </SceneParamsContext>
        <ErrorSnackbar />
        <DialogHost findDialog={findDialog} />
        <RSAPopupModal />
      </OverlayHost>
    </Provider>,
  );
  // The login first reads what the phone remembers.
  await act(async () => {});
  return store;
}

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const logIn = () => {
  type('USERNAME', 'Ann');
  type('PASSWORD', 'secret');
  press('Login Button');
};
const logins = () => bank.callsTo('/api/login');

test('two quick presses send one login, which leads to the terms', async () => {
  await openLogin();
  logIn();
  // Pressed again at once, before the first login has had an answer.
  press('Login Button');
  await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
  expect(logins()).toHaveLength(1);
});

/**
 * The status is given twice, in the response and in its body. A 401 with an empty body is told
 * below as the bank's own error, so the body is needed for a refusal to be understood.
 */
const refused = (status: number, body: object): Answer => ({ status, body: { status, ...body } });
/**
 * The attempts may come as a number or as text. Both count towards three: after 1 there are two
 * left, after '2' only one, and that last one offers a password reset.
 */
const wrongPassword = (attempts?: unknown) =>
  refused(401, { detail: 'USERNAME or password incorrect', attempts });
const lockedOutAfter = (attempts: number) =>
  `You will be locked out after ${attempts} more failed login attempts.`;
const ourFault =
  'We have encountered an error. We apologize for the inconvenience while we fix it.';
const disabled = 'Your profile has been disabled. Please visit our website to reset your password.';

// The columns are the bank's answer, the text expected and the buttons that must be usable. Equal
// statuses can mean different things: a 403 is an unknown username on its own, but a missing token
// or a denial when an action code comes with it. In each case the customer stays on the login.
test.each<[string, Answer, string | RegExp, string[]]>([
  ['an unknown username', refused(403, {}), 'Invalid username or password.', []],
  ['a wrong password', wrongPassword(1), lockedOutAfter(2), ['Okay']],
  ['the last chance', wrongPassword('2'), lockedOutAfter(1), ['Reset Password', 'Try Again']],
  ['an uncounted wrong password', wrongPassword(), 'Invalid username or password', ['Okay']],
  ['a disabled profile', refused(451, {}), disabled, ['Reset Password', 'Dismiss']],
  ['a locked profile', refused(453, {}), disabled, ['Reset Password', 'Dismiss']],
  [
    'an expired password',
    refused(419, {}),
    "Please visit our website to update your password. Once logged in, you'll be prompted to enter it.",
    ['Visit Website', 'Dismiss'],
  ],
  [
    'a customer who may not log in',
    refused(452, {}),
    'You are not permitted to log in. Please contact customer care at  1‑888‑555‑0142 for assistance.',
    [],
  ],
  [
    'a closed login',
    refused(510, {}),
    'The login feature is temporarily unavailable but will be back soon.',
    ['Okay'],
  ],
  [
    'a missing token',
    refused(403, { rsaAAActionCode: 'NOT-FOUND' }),
    'For your added security, a RSA token is required to use the ZAV mobile app. Please get a token online to login.',
    ['Get Token', 'Cancel'],
  ],
  [
    'a denial',
    refused(403, { rsaAAActionCode: 'DENY' }),
    /^For added security, this action is currently restricted/,
    ['Call', 'Cancel'],
  ],
  ['a broken bank', refused(500, {}), ourFault, []],
  ['a refusal without a reason', { status: 401, body: {} }, ourFault, []],
  ['a refusal of an unknown kind', refused(418, {}), ourFault, []],
  ['garbage', { text: '<html>' }, ourFault, []],
  ['a login without a session', {}, ourFault, []],
  ['a session that says nothing of its customer', accepted({ role: undefined }), ourFault, []],
])('%s is told, with the way on', async (_, answer, text, buttons) => {
  bank.answer('POST /api/login', answer);
  await openLogin();
  logIn();
  expect(await screen.findByText(text)).toBeOnTheScreen();
  for (const name of buttons) {
    expect(screen.getByRole('button', { name: `${name} Button` })).toBeEnabled();
  }
  expect(scenes()).toEqual(['Login']);
});

test('a phone that keeps no secrets lets its customer in all the same', async () => {
  const write = jest.spyOn(secureStorage, 'set').mockResolvedValue(false);
  await openLogin();
  logIn();
  await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
  // Puts the real function back, so that later tests can store secrets again.
  write.mockRestore();
});

// The question about updates comes before the login, so when it fails the password isn't sent at
// all.
test('without an answer on updates nothing is sent, and the customer hears of it', async () => {
  bank.answer('GET /api/appUpdates', { status: 500, body: {} });
  await openLogin();
  logIn();
  expect(await screen.findByText(ourFault)).toBeOnTheScreen();
  expect(logins()).toEqual([]);
});

test('after a wrong password, only its own error stays out of the bar', async () => {
  bank.answer('POST /api/login', wrongPassword(1));
  const { dispatch } = await openLogin();
  logIn();
  await screen.findByText(lockedOutAfter(2));
  press('Okay Button');
  await act(async () => {});
  // The dialog has already told of the wrong password, and closing it must not bring the same
  // words up in the bar.
  expect(screen.queryByText(/^Invalid username or password\./)).toBeNull();

  // Shows that the bar still works for other errors. The connection is restored at once because
  // the logins that follow need it.
  act(() => void dispatch(networkConnectivityChanged(false)));
  expect(screen.getByText(errorMessages.noInternet)).toBeOnTheScreen();
  act(() => void dispatch(networkConnectivityChanged(true)));

  bank.answer('POST /api/login', refused(500, {}));
  logIn();
  await screen.findByText(ourFault);

  // The bar now holds the error of the failed login, and a login that succeeds has to clear it.
  bank.answer('POST /api/login', accepted());
  logIn();
  await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
  expect(screen.queryByText(ourFault)).toBeNull();
});

// The request is opened at two moments, while the location dialog is still open and while the
// bank's answer is held back. Neither may change the scene, and the login still ends at the terms.
test('a money request that is opened during a login leads nobody away from it', async () => {
  // Brings up the "For Your Security" dialog, which stands between the press and the login call.
  developmentSettings().permissions = { location: 'denied' };
  await storeDataToAsyncStorage('quickSendEnabled', true);
  const answer = bank.holdBack('POST /api/login', accepted());
  const { dispatch } = await openLogin();
  const data = { notificationType: 'quickRequest', senderAccountNumber: '7', amount: '5' };
  const openRequest = async () => {
    dispatch(openPushMessage({ data }));
    // That nothing happens can only be seen after giving it time to happen.
    await wait(50);
  };
  logIn();
  await screen.findByText('For Your Security');
  await act(openRequest);
  press('OKAY Button');
  await waitFor(() => expect(logins()).toHaveLength(1));
  await act(openRequest);
  expect(scenes()).toEqual(['Login']);
  answer();
  await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
});

// The first login gets a session but stops at the setup dialog, which is dismissed. Notifications
// are then put into the state by hand, so the second login has something to clear away.
test('a login that stopped half way leaves nothing to the next customer', async () => {
  bank.answer('POST /api/login', accepted({ role: 'USER' }));
  const { dispatch, getState } = await openLogin();
  logIn();
  await screen.findByText(setUpText);
  press('Dismiss Button');
  await act(async () => {
    dispatch({ type: actionTypes.GetNotifications.SUCCESS, payload: [{ id: 1 }] });
    dispatch(setPushNotification({ data: { notificationType: 'OFFER' } }));
  });

  // Held back so that the checks below see the state before the new customer is let in. The old
  // session and notifications must be gone by then, not only after the answer.
  const answer = bank.holdBack('POST /api/login', accepted({ crmId: '8' }));
  logIn();
  await waitFor(() => expect(logins()).toHaveLength(2));
  expect(await appAuthToken.getSessionToken()).toBeNull();
  // The message that opened the app is the new customer's to follow.
  expect(getState().notifications).toMatchObject({
    notifications: [],
    pushNotification: { data: { notificationType: 'OFFER' } },
  });
  answer();
  await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
  // Clearing up after the first customer is silent, as nobody asked to be logged out.
  expect(screen.queryByText(errorMessages.logout)).toBeNull();
});

const setUpFailure = { status: 500, body: {} };
const noToken = { body: { hasToken: false } };
const expired = { body: { ...token, expirationDate: '2020-01-31' } };

// The columns are the answers that differ from beforeEach, the error text where one is due, and
// the buttons pressed to get out. Each row stops the login at another step, after the bank was
// asked to let the customer in.
test.each<[string, Record<string, Answer>, string, string[]]>([
  ['Security Setup is put off', { 'GET /api/rsa/user/token/info': noToken }, '', ['Dismiss']],
  [
    'customer care is called',
    { 'GET /api/rsa/user/token/info': expired },
    '',
    ['Contact Customer Care'],
  ],
  ['the bank names no role', { 'POST /api/login': accepted({ role: undefined }) }, ourFault, []],
  [
    "a first token can't be asked after",
    { 'POST /api/login': accepted({ role: 'USER' }), 'GET /api/rsa/user/token/info': setUpFailure },
    ourFault,
    [],
  ],
  ["the terms can't be had", { 'GET /api/termsAndConditions': setUpFailure }, ourFault, []],
])('a login that ends where it began leaves no session: %s', async (_, answers, text, wayOut) => {
  // The row for customer care ends in a phone call, which is only pretended here.
  jest.spyOn(opening, 'dial').mockResolvedValue(true);
  // No token is on order, so a customer without one is shown the setup and not the registration of
  // a hard token.
  bank.answer('GET /api/rsa/user/token/has-requested', { body: { requested: false } });
  for (const [call, answer] of Object.entries(answers)) bank.answer(call, answer);
  await openLogin();
  logIn();
  for (const name of wayOut) fireEvent.press(await screen.findByLabelText(`${name} Button`));
  if (text) await screen.findByText(text);
  await waitFor(async () => expect(await appAuthToken.getSessionToken()).toBeNull());
  await act(async () => {});
  // Compares two truths, so the error has to be there in the rows that name it and absent in the
  // others.
  expect(screen.queryByText(ourFault) !== null).toBe(text !== '');
  expect(screen.queryByText(errorMessages.logout)).toBeNull();
  expect(scenes()).toEqual(['Login']);
});

test('a logout ends the steps of a login', async () => {
  // A missing PIN would open the token manager at the end of the login, so its absence below shows
  // that the remaining steps were dropped.
  bank.answer('GET /api/rsa/user/token/info', { body: { ...token, isPinSet: false } });
  const terms = '/api/termsAndConditions';
  const answer = bank.holdBack(`GET ${terms}`, { body: { lastUpdated: 'May', mainSections: [] } });
  const { dispatch } = await openLogin();
  await act(async () => {
    // Dispatched directly rather than by a press, because the test needs the promise to know when
    // the login has really ended.
    const loggingIn = dispatch(login({ username: 'Ann', password: 'secret' }));
    // Waits until the login has reached the terms. Logging out earlier would test another step,
    // and answering before the logout could let the login finish.
    while (bank.callsTo(terms).length === 0) await wait(5);
    dispatch(logout());
    answer();
    await loggingIn;
  });
  expect(screen.queryByText('RSA Token Manager')).toBeNull();
  expect(screen.getByText(errorMessages.logout)).toBeOnTheScreen();
  expect(scenes()).toEqual(['Login']);
});

// The switches are held back while SIGN UP is pressed twice. Until they arrive the customer must
// not be told that it is unavailable, and afterwards one new scene is open, where two would mean
// that both presses counted.
test('SIGN UP waits for the switches that are on their way, and opens once', async () => {
  const answer = bank.holdBack('GET /api/featureToggle', {
    body: [{ featureName: 'signUp', android: true }],
  });
  const { dispatch } = await openLogin();
  act(() => void dispatch(getToggledFeatures()));
  fireEvent.press(screen.getByText('SIGN UP'));
  fireEvent.press(screen.getByText('SIGN UP'));
  await act(async () => {});
  expect(screen.queryByText('Sign Up Unavailable')).toBeNull();
  answer();
  await waitFor(() => expect(scenes()).toEqual(['Login', sceneNames.SIGN_UP_OPTIONS]));
});

describe('a login that the bank challenges', () => {
  const challenge = { rsaAAActionCode: 'CHALLENGE', rsaAASessionId: 's', rsaAATransactionId: 't' };
  const first = refused(401, { ...challenge, detail: 'OTP+PIN required' });
  // Asks for a further code. Its authenticationToken has to come back with the next login, which
  // the test for two codes checks.
  const next = refused(401, {
    ...challenge,
    message: 'NEW_CODE_REQUIRED',
    code: 'am',
    authenticationToken: 'again',
  });
  // Each login takes the next answer from the list. When the list is used up the bank fails, so a
  // login too many shows as an error instead of passing unnoticed.
  const answerInTurn = (...answers: Answer[]) =>
    bank.answer('POST /api/login', () => answers.shift() ?? refused(500, {}));

  async function giveCode(title: RegExp, code: string) {
    // Both codes are typed into a field of the same name, so only the title shows that the right
    // question is open.
    await screen.findByText(title);
    type('RSA INPUT FIELD', code);
    press('Submit Button');
  }

  // Other calls are sent to the bank between the codes. The headers that answer the challenge
  // belong to the login alone and must not travel with them.
  test('succeeds with a second code too, whatever else is asked of the bank meanwhile', async () => {
    answerInTurn(first, next, accepted());
    const { dispatch } = await openLogin();
    logIn();

    await giveCode(/^Please Enter Your Token Code/, '111111');
    act(() => void dispatch(rsaTokenSwitchUnassign('1')));
    await giveCode(/Please Enter Your Next/, '222222');
    act(() => void dispatch(rsaTokenSwitchUnassign('2')));
    await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));

    // Compares all three bodies with the first: the username and password are sent again
    // unchanged, and only the headers differ. The first code goes out as a passcode, the second as
    // an otp together with the token from the bank.
    expect(logins().map(({ body }) => body)).toEqual(Array(3).fill(logins()[0]?.body));
    expect(logins()[1]?.headers).toMatchObject({ 'x-rsa-passcode': '111111' });
    expect(logins()[2]?.headers).toMatchObject({
      'x-rsa-otp': '222222',
      'x-rsa-authentication-token': 'again',
    });
    const others = bank.calls.filter(({ path }) => path.endsWith('switch/unassign'));
    expect(others).toHaveLength(2);
    for (const { headers } of others) expect(headers).not.toHaveProperty('x-rsa-aa-action-code');
  });

  test('ends when the customer gives no code, and can be started again', async () => {
    answerInTurn(first, accepted());
    await openLogin();
    logIn();
    await screen.findByLabelText('RSA INPUT FIELD');
    press('Cancel Button');
    expect(screen.queryByLabelText('RSA INPUT FIELD')).toBeNull();
    await act(async () => {});
    expect(logins()).toHaveLength(1);

    // Nothing is typed again, as the username and password are still in their fields.
    press('Login Button');
    await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
  });

  test('takes six digits, also from the return key', async () => {
    answerInTurn(first, accepted());
    await openLogin();
    logIn();
    const field = await screen.findByLabelText('RSA INPUT FIELD');
    // Only digits count, so this is 12345, one short. The button stays disabled and the return key
    // sends nothing.
    fireEvent.changeText(field, '12a3 45');
    fireEvent(field, 'submitEditing');
    expect(screen.getByRole('button', { name: 'Submit Button' })).toBeDisabled();

    // Here the digits are 1234567, and the seventh is cut off, which leaves 123456 to be sent.
    fireEvent.changeText(field, '12a3 4567');
    fireEvent(field, 'submitEditing');
    await waitFor(() => expect(logins()).toHaveLength(2));
    expect(logins()[1]?.headers).toHaveProperty('x-rsa-passcode', '123456');
    // Left on its way, this login would arrive in the next test.
    await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
  });
});

/**
 * Tests further up use this too, which works because their bodies run after the whole module has
 * loaded. The table below is built while loading, so the constant has to stay above it.
 */
const setUpText =
  'We noticed that you didn’t finish your security setup. Let’s setup your security token so you can start using the ZAV mobile app.';

// The columns are the token info, what differs in role or order, the scenes at the end and the
// dialog's text. Under ['Login'] the dialog holds the customer there. A missing PIN doesn't: the
// terms open and the dialog comes as well.
test.each<[string, object, { role?: string; isOrdered?: boolean }, string[], string?]>([
  ['a customer without a token gets one first', { hasToken: false }, {}, ['Login'], setUpText],
  [
    'who has ordered a hard token registers it',
    { hasToken: false },
    { isOrdered: true },
    ['Login', 'SignUpRegisterHardToken'],
    undefined,
  ],
  ['who has never had one is asked to', token, { role: 'USER' }, ['Login'], setUpText],
  [
    'whose token has no PIN goes on and gets one',
    { ...token, isPinSet: false },
    {},
    ['TermsAndConditions'],
    'Required updates will be done to your token to avoid disruptions.',
  ],
])('%s', async (_, info, { role = 'RSA_USER_ROLE', isOrdered = false }, expected, text) => {
  bank.answer('POST /api/login', accepted({ role }));
  bank.answer('GET /api/rsa/user/token/info', { body: info });
  bank.answer('GET /api/rsa/user/token/has-requested', { body: { requested: isOrdered } });
  await openLogin();
  logIn();
  await waitFor(() => expect(scenes()).toEqual(expected));
  if (text) expect(await screen.findByText(text)).toBeOnTheScreen();
  // The field may lie hidden behind a dialog, and is looked for all the same. However the login
  // went on, the password must not stay in it.
  const password = screen.getByLabelText('PASSWORD', { includeHiddenElements: true });
  await waitFor(() => expect(password).toHaveDisplayValue(''));
});

test('an expired token is told of before the customer goes on', async () => {
  const expired = { ...token, expirationDate: '2020-01-31' };
  bank.answer('GET /api/rsa/user/token/info', { body: expired });
  await openLogin();
  logIn();
  await screen.findByText('Security Token Expired');
  // The dialog holds the login back, so no scene has changed until the customer answers.
  expect(scenes()).toEqual(['Login']);
  press('Register Later Button');
  await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
});

// The name is typed as "Ann" but the keys have it in lower case. An agreement counts when its
// lastUpdated matches the "May" that the bank gives in beforeEach, also under the older key
// without a prefix, while "April" leads to the terms again.
test.each([
  ['the present terms', 'termsAgreement:ann', 'May', 'AccountsListing'],
  ['the present terms in an earlier app', 'ann', 'May', 'AccountsListing'],
  ['earlier terms', 'termsAgreement:ann', 'April', 'TermsAndConditions'],
])('a customer who has accepted %s', async (_, key, lastUpdated, scene) => {
  await AsyncStorage.setItem(key, JSON.stringify({ agreed: true, lastUpdated }));
  await openLogin();
  logIn();
  await waitFor(() => expect(scenes()).toEqual([scene]));
});

describe('with a fingerprint', () => {
  // Sets up a sensor that accepts the finger and a stored password for bob. The logins typed by
  // hand use "Ann", so it is plain from the username which of the two was sent.
  beforeEach(async () => {
    developmentSettings().sensor = 'ACCEPTED';
    await credentials.replace({ username: 'bob', password: 'stored' });
    await storeDataToAsyncStorage('isBiometricAuthenticationEnabled', true);
  });
  // The outer beforeEach resets only the permissions, so the sensor has to be switched off here.
  afterEach(() => {
    developmentSettings().sensor = undefined;
  });

  test('the login starts by itself and sends what is stored', async () => {
    await openLogin();
    await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
    expect(logins()[0]?.body).toMatchObject({ username: 'bob', password: 'stored' });
  });

  test('a finger that is not recognised logs nobody in, and leaves the password to be typed', async () => {
    developmentSettings().sensor = 'CANCELLED';
    // Opened without the automatic start, so that the test can start the sensor itself and wait
    // for it to end.
    const { dispatch } = await openLogin({ autoLoginWithBiometric: false });
    await screen.findByText('FINGERPRINT LOGIN');
    await act(() => dispatch(logInWithSensor()));
    expect(logins()).toEqual([]);

    logIn();
    await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
    expect(logins()).toMatchObject([{ body: { password: 'secret' } }]);
  });

  test('it waits for a press after a logout, and for a password that is typed', async () => {
    await openLogin({ autoLoginWithBiometric: false });
    expect(await screen.findByText('FINGERPRINT LOGIN')).toBeOnTheScreen();
    // A single typed character takes the offer away, and clearing the field brings it back for the
    // press below.
    type('PASSWORD', 'x');
    expect(screen.queryByText('FINGERPRINT LOGIN')).toBeNull();
    type('PASSWORD', '');
    expect(logins()).toEqual([]);
    press('Fingerprint Login Button');
    await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
  });

  test("a changed password is sent and stored under the sensor's username, not another's", async () => {
    // The answer depends on what is sent: the stored password is refused and any other is
    // accepted, as after a change made elsewhere.
    bank.answer('POST /api/login', ({ body }) =>
      JSON.stringify(body).includes('stored') ? wrongPassword(1) : accepted(),
    );
    await openLogin();
    await screen.findByText('Password Changed for Your Account');
    await screen.findByText('bob');
    await waitFor(() => expect(screen.queryByText('FINGERPRINT LOGIN')).toBeNull());
    // A session that names ann is left in storage while bob is asked for his new password. The
    // update has to go by the sensor's username and not by that session. Storage takes the token
    // without its "Bearer " prefix.
    const left = sessionToken({ username: 'ann' }).slice('Bearer '.length);
    await appAuthToken.storeSessionToken({ sessionToken: left });
    type('Password', 'new');
    press('Update Button');
    await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
    expect(logins()[1]?.body).toMatchObject({ username: 'bob', password: 'new' });
    expect(await credentials.read()).toEqual({ username: 'bob', password: 'new' });
  });

  // The mark is set when the bank faults the password or doesn't know the username. A 401 without
  // a detail says neither, so the stored password stays unmarked.
  test.each([
    ['is refused', wrongPassword(1), true],
    ['belongs to nobody', refused(403, {}), true],
    ['is not what the bank complains of', refused(401, {}), undefined],
  ])('the sensor rests where its password %s', async (_, answer, isRefused) => {
    bank.answer('POST /api/login', answer);
    await openLogin();
    await act(async () => {
      while (logins().length === 0) await wait(5);
      // The mark is written after the answer, so the test gives it a moment once the login has
      // been sent.
      await wait(50);
    });
    expect((await credentials.read())?.isRefused).toBe(isRefused);
  });

  // The phone remembers ann while the sensor holds bob's password. Typing "BOB" brings the offer
  // back, so case doesn't matter in the comparison, and what is sent is the stored "bob".
  test("it neither starts nor is offered under another customer's name", async () => {
    await storeDataToAsyncStorage('username', 'ann');
    await openLogin();
    await screen.findByDisplayValue('ann');
    await act(() => wait(50));
    expect(screen.queryByText('FINGERPRINT LOGIN')).toBeNull();
    expect(logins()).toEqual([]);

    type('USERNAME', 'BOB');
    press('Fingerprint Login Button');
    await waitFor(() => expect(logins()).toMatchObject([{ body: { username: 'bob' } }]));
    await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
  });

  test('nor does it where a message wakes the app after the session of somebody else', async () => {
    await storeDataToAsyncStorage('username', 'ann');
    const store = await openLogin();
    await screen.findByDisplayValue('ann');
    screen.unmount();
    store.dispatch(openPushMessage({ data: { notificationType: 'transaction' } }));
    // The same store is used again, so the second login meets the message that was opened after
    // the first was gone.
    await openLogin({ autoLoginWithBiometric: false }, store);
    await act(() => wait(50));
    expect(logins()).toEqual([]);
  });

  test("another customer's login leaves the sensor and its questions alone until it takes them over", async () => {
    await storeDataToAsyncStorage('isPasswordPromptEnabled', true);
    await storeDataToAsyncStorage('passwordPromptType', 'WEEKLY');
    // The interval is a moment in milliseconds, so 1 is long past. It serves as a mark: still 1
    // after ann's login shows that nobody touched it.
    await storeDataToAsyncStorage('passwordPromptInterval', 1);
    bank.answer('POST /api/login', accepted({ username: 'ann' }));
    const { dispatch } = await openLogin({ autoLoginWithBiometric: false });
    await screen.findByText('FINGERPRINT LOGIN');
    logIn();
    await waitFor(() => expect(scenes()).toEqual(['TermsAndConditions']));
    expect(await credentials.read()).toEqual({ username: 'bob', password: 'stored' });
    expect(await getDataFromAsyncStorage('passwordPromptInterval')).toBe(1);

    openScenes(sceneNames.SETTINGS);
    // With biometric set, the login takes the sensor over: ann's password replaces bob's. The
    // prompt is no longer overdue, so its time has been set anew.
    await act(() => dispatch(login({ username: 'ann', password: 'secret', biometric: true })));
    expect(await credentials.read()).toEqual({ username: 'ann', password: 'secret' });
    expect(overduePeriod(await readPasswordPrompt())).toBeUndefined();
  });

  test('a password that was not typed for too long has to be typed', async () => {
    await storeDataToAsyncStorage('isPasswordPromptEnabled', true);
    await storeDataToAsyncStorage('passwordPromptType', 'BI_WEEKLY');
    // Due a millisecond ago, which is enough: the customer is asked for the password and the
    // sensor sends nothing.
    await storeDataToAsyncStorage('passwordPromptInterval', Date.now() - 1);
    await openLogin();
    expect(await screen.findByText(/^It's been 2 weeks since/)).toBeOnTheScreen();
    expect(logins()).toEqual([]);
  });
});
