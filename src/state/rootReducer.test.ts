import type { Action } from './action';
import { actionTypes } from './actionTypes';
import { type AppState, rootReducer } from './rootReducer';
import { getErrors } from './selectors/errors';

const stateAfter = (...actions: readonly Action[]): AppState =>
  actions.reduce<AppState>(rootReducer, rootReducer(undefined, { type: '@@INIT' }));

type Table = { readonly [name: string]: string | Table };

const textsOf = (table: Table): string[] =>
  Object.values(table).flatMap(entry => (typeof entry === 'string' ? entry : textsOf(entry)));

const allTypes = textsOf(actionTypes);

test('no two actions share a text', () => {
  expect(allTypes.filter((type, index) => allTypes.indexOf(type) !== index)).toEqual([]);
});

test('an action that nothing handles keeps the very same state', () => {
  const state = stateAfter();
  expect(rootReducer(state, { type: 'toString', payload: 1 })).toBe(state);
});

test.each([
  [undefined],
  [null],
  ['text'],
  [7],
  [[null, 7, 'text', {}]],
  [{ accounts: 7, mainSections: 'text', transactions: {} }],
])('no reducer breaks on %j', payload => {
  expect(() => stateAfter(...allTypes.map(type => ({ type, payload })))).not.toThrow();
});

test("no request's failure puts the bank's record where a text is drawn", () => {
  const payload = { status: 400, details: { field: 'amount' } };
  const isUndrawable = (type: string) =>
    typeof getErrors(stateAfter({ type, payload }))?.message === 'object';
  expect(allTypes.filter(type => type.endsWith('_FAILURE')).filter(isUndrawable)).toEqual([]);
});

test('a logout leaves only what is true of the phone', () => {
  const used = stateAfter(
    { type: actionTypes.SET_BIOMETRY_TYPE, payload: 'FaceID' },
    { type: actionTypes.SET_BIOMETRY_AUTHENTICATION_STATUS, payload: true },
    { type: actionTypes.NETWORK_CONNECTIVITY_CHANGE, payload: false },
    { type: actionTypes.SET_ROOTED_STATUS, payload: true },
    { type: actionTypes.SERVER_ERROR },
    { type: actionTypes.SET_API_KEY, payload: 'encrypted' },
    { type: actionTypes.GET_USERNAME_SUCCESS, payload: 'marcia' },
    { type: actionTypes.QUICK_SEND_LOADED, payload: { isEnabled: true } },
    { type: actionTypes.SET_CRM_ID, payload: '42' },
    { type: actionTypes.FinacleAccounts.SUCCESS, payload: [{ accountNumber: '100' }] },
    { type: actionTypes.GET_BILL_PAYEES_SUCCESS, payload: [{ payeeId: 1 }] },
    { type: actionTypes.RequestHardToken.SUCCESS },
    { type: actionTypes.SHOW_WEB_VIEW, payload: { url: 'https://zav.test' } },
    { type: actionTypes.accountAlias.getAccountAlias.SUCCESS, payload: [{ alias: 'Rent' }] },
  );
  const fresh = stateAfter();

  expect(rootReducer(used, { type: actionTypes.LOGOUT_SUCCESS })).toEqual({
    ...fresh,
    auth: { ...fresh.auth, state: 'LOGOUT_SUCCESS', error: 'You have been logged out.' },
    global: {
      ...fresh.global,
      biometryType: 'FaceID',
      biometryAuthenticationStatus: true,
      isDeviceOnline: false,
      isDeviceRooted: true,
    },
    apiKey: used.apiKey,
    saveUsername: used.saveUsername,
    quickSend: used.quickSend,
  });
});

test("every slice is the customer's, except the few that belong to the phone or the bank", () => {
  const marked = Object.entries(stateAfter()).map(([name, slice]) => [name, { ...slice, mark: 1 }]);
  const after = rootReducer(Object.fromEntries(marked), { type: actionTypes.LOGOUT_SUCCESS });

  expect(Object.entries(after).flatMap(([name, slice]) => ('mark' in slice ? name : []))).toEqual([
    'global',
    'apiKey',
    'traceId',
    'saveUsername',
    'businessDate',
    'quickSend',
    // Only for the message that leads to a login.
    'notifications',
  ]);
});

test.each([
  [{ isSilent: true }, 'stays for the login that follows'],
  [{ isSilent: false }, 'goes with the customer'],
])('after a logout (%j) an opened message %s, and the inbox goes', manner => {
  const message = { data: { notificationType: 'transaction' } };
  const used = stateAfter(
    { type: actionTypes.PushNotificaion.SET, payload: message },
    { type: actionTypes.GetNotifications.SUCCESS, payload: [{ id: 1 }] },
    { type: actionTypes.LOGOUT_SUCCESS, payload: manner },
  );
  expect(used.notifications).toEqual({
    ...stateAfter().notifications,
    pushNotification: manner.isSilent ? message : null,
  });
});

test('names are kept as they were typed', () => {
  const state = stateAfter(
    {
      type: actionTypes.GET_BENEFICIARY_DETAILS_SUCCESS,
      payload: [{ beneficiaryNickname: 'Ann&#39;s' }],
    },
    {
      type: actionTypes.GET_OTHER_BENEFICIARY_DETAILS_SUCCESS,
      payload: [{ beneficiaryName: 'Ann&#39;s' }],
    },
    { type: actionTypes.GET_BILL_PAYEES_SUCCESS, payload: [{ payeeNickname: 'Ann&#39;s' }] },
  );
  expect(state.ownBankBeneficiaries.beneficiaries[0]?.beneficiaryNickname).toBe("Ann's");
  expect(state.beneficiaries.otherBeneficiaries[0]?.beneficiaryName).toBe("Ann's");
  expect(state.billPayee.billPayeeAccounts[0]?.payeeNickname).toBe("Ann's");
});
