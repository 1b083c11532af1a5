import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import { setTraceId } from '../global/startUp';
import { request } from '../request';
import { keptCredentials } from './keptCredentials';
import { logout } from './logout';
import * as discrepancy from './reportDiscrepancy';
import { resyncToken } from './resyncToken';
import { tokenCodeQuestions } from './tokenCodeQuestions';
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
  await resync;
  expect(tokenCodeQuestions.read()).toEqual([]);
  expect(keptCredentials.take()).toBeUndefined();
  expect(store.getState().tokenResync.wasDismissed).toBe(false);
});

test.each([
  ['their own', [{ crmId: '7' }], 0],
  ['one without an owner', [{ crmId: '' }, {}], 0],
  ['none', [], 0],
  ['two of other customers', [{ crmId: '8' }, { crmId: '7' }, { crmId: '9' }], 2],
])('a customer is sent records, %s', (_, records, reports) => {
  const report = jest.spyOn(discrepancy, 'reportDiscrepancy').mockClear();
  const isOwn = store.dispatch(verifyCrmId(records, '/api/accounts'));
  expect(isOwn).toBe(reports === 0);
  expect(report).toHaveBeenCalledTimes(reports);
  expect(store.getState().auth.state === actionTypes.LOGOUT_SUCCESS).toBe(reports > 0);
});
