/*
 * Drives both token changes through a real store and a mocked bank and checks where the customer
 * ends up. A helper seeds the store, runs the flow and returns the scene opened and whether the
 * store still holds a token. The tests cover release, a release already made or left unanswered,
 * expiry, and refusals by the bank.
 */
import { openScenes } from '@tests/openScenes';
import { sceneNames } from '@/routing/sceneNames';
import { TimeoutError } from '@/shared/errors';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import type { Thunk } from '@/state/thunk';
import { changeExpiredToken, changeHeldToken } from './changeToken';

const mockBank = {
  checkIfTokenAssigned: jest.fn(),
  verifyUser: jest.fn(),
  unAssignRsaToken: jest.fn(),
  rsaTokenSwitchUnassign: jest.fn(),
};
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

// A reset drops the implementations along with the recorded calls, so a rejection set in one test
// can't reach the next.
beforeEach(() => {
  for (const call of Object.values(mockBank)) call.mockReset();
});

/**
 * Far enough on either side of today for the tests to need no fake clock.
 */
const [past, future] = ['2020-01-01', '2090-01-01'];
const applicant = { cardNumber: '5518', trn: 'AB 7044', pin: '7391' };

/**
 * The dates go into both the store and the bank's answer, whereas now changes the bank's answer
 * alone. With { hasToken: false } the store still believes in a token that the bank has let go.
 */
async function change(flow: Thunk<Promise<void>>, dates: object = {}, now: object = {}) {
  const scenes = openScenes(sceneNames.TOKEN_MANAGEMENT);
  const { dispatch, getState } = createAppStore();
  const payload = { hasToken: true, isLinkedToRSAApp: true, tokenSerialNumber: '412', ...dates };
  dispatch({ type: actionTypes.CheckToken.SUCCESS, payload });
  mockBank.checkIfTokenAssigned.mockResolvedValue({ ...payload, ...now });
  await dispatch(flow);
  // Index 0 is the scene the test began on, so index 1 is the one the flow opened, or undefined if
  // it opened none.
  return { opened: scenes.names()[1], isTokenHeld: getState().securitySetup.token !== null };
}

const released = { opened: sceneNames.SIGN_UP_SELECT_TOKEN_TYPE, isTokenHeld: false };

test('a token that works is released, and no longer counts as linked', async () => {
  expect(await change(changeHeldToken(), { expirationDate: future })).toEqual(released);
  expect(mockBank.rsaTokenSwitchUnassign.mock.calls).toEqual([['412']]);
});

test('a token that a change before has released is not released again', async () => {
  const { opened } = await change(changeHeldToken(), {}, { hasToken: false });
  expect(opened).toBe(sceneNames.SIGN_UP_SELECT_TOKEN_TYPE);
  expect(mockBank.rsaTokenSwitchUnassign).not.toHaveBeenCalled();
});

test('a token that was released without an answer is replaced', async () => {
  // The bank lets the token go and then fails to say so: from here on a check finds none, though
  // the call itself throws.
  mockBank.rsaTokenSwitchUnassign.mockImplementation(async () => {
    mockBank.checkIfTokenAssigned.mockResolvedValue({ hasToken: false });
    throw new TimeoutError(30_000);
  });
  const { opened } = await change(changeHeldToken());
  expect(opened).toBe(sceneNames.SIGN_UP_SELECT_TOKEN_TYPE);
});

// Either date is enough: in the second row the token is valid until 2090, but its distribution has
// run out.
test.each([
  { expirationDate: past },
  { expirationDate: future, softTokenDistribution: { expireDate: past } },
])('the holder of a token with %j has to show their card first', async dates => {
  expect(await change(changeHeldToken(), dates)).toEqual({
    opened: sceneNames.USER_VERIFICATION,
    isTokenHeld: true,
  });
});

test('an expired token is released once the bank has accepted the encrypted PIN', async () => {
  expect(await change(changeExpiredToken(applicant))).toEqual(released);
  // The PIN is matched by shape, 344 characters without a space, as the encrypted text isn't known
  // beforehand. The plain "7391" would fail here.
  expect(mockBank.verifyUser.mock.calls).toEqual([
    ['5518', 'AB 7044', expect.stringMatching(/^\S{344}$/)],
  ]);
  expect(mockBank.unAssignRsaToken.mock.calls).toEqual([['412']]);
});

test.each(['verifyUser', 'unAssignRsaToken'] as const)('it stays when %s fails', async call => {
  mockBank[call].mockRejectedValue({ status: 403 });
  // toEqual ignores keys that are undefined, so leaving out opened here means that no scene was
  // opened.
  expect(await change(changeExpiredToken(applicant))).toEqual({ isTokenHeld: true });
});
