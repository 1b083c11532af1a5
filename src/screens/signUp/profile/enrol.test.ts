import { env } from '@/shared/environment';
import { createAppStore } from '@/state/store';
import { type Achieved, enrol } from './enrol';

const mockBank = { createUsername: jest.fn(), login: jest.fn(), setupRsaProfile: jest.fn() };
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

const credentials = { username: 'janebrown', password: 'Sunshine1!' };
const application = { ...credentials, cardNumber: '5518', trn: '104582396', pin: '7391' };
const profile = { ...credentials, hasTokenProfile: false };
const all = { ...credentials, hasTokenProfile: true };

type Call = keyof typeof mockBank;
const everyCall: readonly Call[] = ['createUsername', 'login', 'setupRsaProfile'];
const callsMade = () => everyCall.filter(name => mockBank[name].mock.calls.length > 0);

beforeEach(() => {
  for (const name of everyCall) mockBank[name].mockReset();
});
afterEach(() => jest.restoreAllMocks());

test.each<[Call, Achieved | undefined]>([
  ['createUsername', undefined],
  ['login', profile],
  ['setupRsaProfile', profile],
])('nothing more is asked once %s fails', async (failing, achieved) => {
  mockBank[failing].mockRejectedValue({ status: 500 });
  expect(await createAppStore().dispatch(enrol(application))).toEqual(achieved);
  expect(callsMade().at(-1)).toBe(failing);
});

test.each<[string, Achieved, readonly Call[]]>([
  ['the profile', profile, ['login', 'setupRsaProfile']],
  ['everything', all, []],
  ['a profile with another password', { ...all, password: 'Moonlight1!' }, everyCall],
])('another attempt after one that achieved %s', async (_, before, calls) => {
  expect(await createAppStore().dispatch(enrol(application, before))).toEqual(all);
  expect(callsMade()).toEqual(calls);
});

test('no entry reaches the store', async () => {
  const { dispatch, getState, subscribe } = createAppStore();
  const states: unknown[] = [];
  subscribe(() => states.push(getState()));
  await dispatch(enrol(application));
  expect(JSON.stringify(states)).not.toMatch(/"5518"|"7391"|104582396|Sunshine/);
});

test('a PIN that cannot be encrypted is not sent', async () => {
  jest.replaceProperty(env, 'PIN_VERIFICATION_PUBLIC_KEY', 'no key');
  expect(await createAppStore().dispatch(enrol(application))).toBeUndefined();
  expect(callsMade()).toEqual([]);
});
