/*
 * Runs `enrol` against a mocked bank and a real store, and checks three things: the attempt it
 * returns, the scenes left open and the bank calls made. The cases cover a failure at each step, a
 * second attempt that builds on the first, and what must not leak into the store or the log.
 */
import { openScenes } from '@tests/openScenes';
import { analyticsService } from '@/platform/services/analyticsService';
import { sceneNames } from '@/routing/sceneNames';
import { env } from '@/shared/environment';
import { TimeoutError } from '@/shared/errors';
import { createAppStore } from '@/state/store';
import { type Attempt, enrol } from './enrol';

/**
 * The `mock` prefix lets the hoisted `jest.mock` factory refer to this object, which is read only
 * when `openApi` is called.
 */
const mockBank = { createUsername: jest.fn(), login: jest.fn(), setupRsaProfile: jest.fn() };
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

const credentials = { username: 'janebrown', password: 'Sunshine1!' };
const application = { ...credentials, cardNumber: '5518', trn: '104582396', pin: '7391' };
const made = { ...credentials, isMade: true };
const uncertain = { ...credentials, isMade: false };

type Call = keyof typeof mockBank;
const everyCall: readonly Call[] = ['createUsername', 'login', 'setupRsaProfile'];
/**
 * Lists the calls in the order of `everyCall`, not by time, so its last entry is the furthest step
 * reached.
 */
const callsMade = () => everyCall.filter(name => mockBank[name].mock.calls.length > 0);

beforeEach(() => {
  // A reset also removes the rejections set by the test before; a bare mock returns undefined,
  // which counts as success here.
  for (const name of everyCall) mockBank[name].mockReset();
});
afterEach(() => jest.restoreAllMocks());

const silence = new TimeoutError(130_000);
/**
 * A bare object with a status stands for an answer from the bank, in contrast to the timeout
 * above, which brings none.
 */
const refused = (status: number) => ({ status });
const passwordStep = [sceneNames.LOGIN, sceneNames.SIGN_UP_CREATE_PASSWORD];
const chooseToken = [sceneNames.LOGIN, sceneNames.SIGN_UP_SELECT_TOKEN_TYPE];

/**
 * Each run has a new store, so what an earlier attempt achieved reaches `enrol` through `before`
 * alone.
 */
async function run(before?: Attempt) {
  const scenes = openScenes(...passwordStep);
  const attempt = await createAppStore().dispatch(enrol(application, before));
  return { attempt, scenes: scenes.names() };
}

// Silence at the creation leaves it open whether the profile exists, whereas a 409 at a first
// request is a plain refusal and leaves no attempt. From the login on, the profile is known to be
// made.
test.each<[Call, object, Attempt | undefined]>([
  ['createUsername', silence, uncertain],
  ['createUsername', refused(409), undefined],
  ['login', silence, made],
  ['setupRsaProfile', refused(500), made],
])('nothing more is asked once %s fails', async (failing, error, attempt) => {
  mockBank[failing].mockRejectedValue(error);
  expect(await run()).toEqual({ attempt, scenes: passwordStep });
  expect(callsMade().at(-1)).toBe(failing);
});

// A changed password doesn't count as a repeat, so the profile is asked for again and all three
// calls are made.
test.each<[string, Attempt, readonly Call[]]>([
  ['the profile', made, ['login', 'setupRsaProfile']],
  ['a profile with another password', { ...made, password: 'Moonlight1!' }, everyCall],
])('another attempt after one that achieved %s', async (_, before, calls) => {
  expect(await run(before)).toEqual({ attempt: made, scenes: chooseToken });
  expect(callsMade()).toEqual(calls);
});

test('what was made without an answer is refused the second time, and counts as made', async () => {
  mockBank.createUsername.mockRejectedValue(refused(409));
  expect(await run(uncertain)).toEqual({ attempt: made, scenes: chooseToken });
});

// Starting from a made profile tells the set-up that a token profile may exist, and only then does
// a 409 lead on to the token.
test.each([
  [409, chooseToken],
  [408, passwordStep],
  [500, passwordStep],
])('a token profile that may exist is refused with %i', async (status, scenes) => {
  mockBank.setupRsaProfile.mockRejectedValue(refused(status));
  expect(await run(made)).toEqual({ attempt: made, scenes });
});

test('a profile that turns out to be another one is not tried at again, which would lock it', async () => {
  mockBank.createUsername.mockRejectedValue(refused(409));
  mockBank.login.mockRejectedValue({ status: '401', detail: 'Username or password incorrect' });
  expect((await run(uncertain)).attempt).toBeUndefined();
});

test('no entry reaches the store', async () => {
  const { dispatch, getState, subscribe } = createAppStore();
  const states: unknown[] = [];
  subscribe(() => states.push(getState()));
  await dispatch(enrol(application));
  // The quotes around the short numbers match whole string values, so a longer number that happens
  // to contain the digits doesn't fail the test.
  expect(JSON.stringify(states)).not.toMatch(/"5518"|"7391"|104582396|Sunshine/);
});

test('a PIN that cannot be encrypted is neither sent nor logged', async () => {
  const log = jest.spyOn(analyticsService, 'logEvent');
  jest.replaceProperty(env, 'PIN_VERIFICATION_PUBLIC_KEY', 'no key');
  // Without an encrypted PIN the creation counts as refused before the bank is called, and with no
  // earlier attempt `enrol` returns undefined.
  expect(await createAppStore().dispatch(enrol(application))).toBeUndefined();
  expect(callsMade()).toEqual([]);
  expect(JSON.stringify(log.mock.calls)).not.toContain(application.pin);
});
