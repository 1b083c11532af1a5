/*
 * Checks what a logout leaves behind, on a full store where customer '7' is logged in. The tests
 * cover answers that arrive too late, a password and a question held outside the store, the two
 * ways to leave, and the check of record owners, which can itself cause a logout.
 */
import { openScenes } from '@tests/openScenes';
import { actionTypes } from '../../actionTypes';
import { getErrors } from '../../selectors/errors';
import { createAppStore } from '../../store';
import { resyncToken } from '../auth/resyncToken';
import { tokenCodeQuestions } from '../challenge/tokenCodeQuestions';
import { setTraceId } from '../global/startUp';
import { request } from '../request';
import { keptCredentials } from './keptCredentials';
import { endSession, logout } from './logout';
import { verifyCrmId } from './verifyCrmId';

let store: ReturnType<typeof createAppStore>;

beforeEach(() => {
  store = createAppStore();
  store.dispatch(setTraceId());
  store.dispatch({ type: actionTypes.SET_CRM_ID, payload: '7' });
});

test('what the bank answers after a logout never reaches the next customer', async () => {
  let answer = (_offers: readonly object[]) => {};
  const getOffers = request(
    actionTypes.GetOffers,
    () =>
      new Promise<readonly object[]>(resolve => {
        answer = resolve;
      }),
  );
  const outcome = store.dispatch(getOffers());
  // `request` awaits `openApi` before it makes the call, so `answer` becomes the real `resolve`
  // only during this pause. Without it the empty function would be called below, and `outcome`
  // would never settle.
  await new Promise(resolve => setTimeout(resolve));

  store.dispatch(logout());
  answer([{ id: 1 }]);
  expect(await outcome).toMatchObject({ ok: false, reason: 'cancelled' });
  expect(store.getState().offers).toMatchObject({ isFetching: false, offers: [] });
});

test('a logout takes the password and an open question with it, and decides nothing', async () => {
  keptCredentials.keep({ username: 'ann', password: 'secret' });
  const resync = store.dispatch(resyncToken());
  expect(tokenCodeQuestions.read()).toHaveLength(1);

  store.dispatch(logout());
  // Settles because the logout cancels the question that `resyncToken` waits on.
  await resync;
  expect(tokenCodeQuestions.read()).toEqual([]);
  expect(keptCredentials.take()).toBeUndefined();
  expect(store.getState().tokenResync.wasDismissed).toBe(false);
});

test.each([
  ['a logout', logout, 'You have been logged out.'],
  ['the quiet end of a session', endSession, undefined],
])('%s leads to the login and forgets the customer', (_, leave, message) => {
  // A second scene is open because `leave` resets the router only when the login isn't the current
  // route.
  const scenes = openScenes('Login', 'SignUpRegisterHardToken');
  store.dispatch(leave());
  expect(scenes.names()).toEqual(['Login']);
  expect(store.getState().auth.crmId).toBe('');
  expect(getErrors(store.getState())?.message).toBe(message);
  scenes.detach();
});

// Records with an empty or absent `crmId` don't count as foreign, and an empty list passes too. In
// the last row '8' and '9' are foreign to customer '7', and the own record between them doesn't
// help.
test.each([
  ['their own', [{ crmId: '7' }], true],
  ['one without an owner', [{ crmId: '' }, {}], true],
  ['none', [], true],
  ['two of other customers', [{ crmId: '8' }, { crmId: '7' }, { crmId: '9' }], false],
])('a customer is sent records, %s', (_, records, isOwn) => {
  expect(store.dispatch(verifyCrmId(records, '/api/accounts'))).toBe(isOwn);
  expect(store.getState().auth.state === actionTypes.LOGOUT_SUCCESS).toBe(!isOwn);
});
