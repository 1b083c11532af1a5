import { credentials } from '@/platform/storage/secureStorage';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { createAppStore } from '../../store';
import { keptCredentials } from '../session/keptCredentials';
import { loginIfRSAEnabled } from './loginIfRSAEnabled';

const mockBank = { getTermsAndConditions: jest.fn() };
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

const typed = { username: 'Ann', password: 'new' };
const bob = { username: 'bob', password: 'old' };

async function logIn(isSensorOn: boolean | null, stored: typeof typed | null = null) {
  await storeDataToAsyncStorage('isBiometricAuthenticationEnabled', isSensorOn);
  await (stored ? credentials.replace(stored) : credentials.remove());
  await createAppStore().dispatch(loginIfRSAEnabled(typed));
  return { stored: await credentials.read(), forTheOffer: keptCredentials.take() };
}

beforeEach(() => mockBank.getTermsAndConditions.mockResolvedValue({ lastUpdated: 'May' }));

// biome-ignore format: a table
test.each([
  ['is held for the offer of the sensor, but not stored', null, null, { stored: null, forTheOffer: typed }],
  ['is kept nowhere once the sensor was declined', false, null, { stored: null }],
  ["replaces the sensor's earlier one", true, { username: 'Ann', password: 'old' }, { stored: typed }],
  ['does so however the username was typed', true, { username: 'ann', password: 'old' }, { stored: typed }],
  ["leaves another customer's alone", true, bob, { stored: bob }],
  ['is held for the offer where nothing is kept for the sensor', true, null, { stored: null, forTheOffer: typed }],
])('the password of a login %s', async (_, isSensorOn, stored, kept) => {
  expect(await logIn(isSensorOn, stored)).toEqual(kept);
});

test('a password that cannot be read is not taken for a lost one', async () => {
  jest.spyOn(credentials, 'read').mockResolvedValueOnce(undefined);
  expect(await logIn(true, bob)).toEqual({ stored: bob });
});

test('no password is held for a customer who has to stay outside', async () => {
  mockBank.getTermsAndConditions.mockRejectedValue({ status: 500 });
  expect(await logIn(null)).toEqual({ stored: null });
});
