import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { waitFor } from '@testing-library/react-native';
import { connectBank } from '@tests/bank/connectBank';
import { newSession } from '@tests/bank/ordinaryDay';
import * as connectivity from '@/platform/network/connectivity';
import * as random from '@/platform/security/random';
import * as rsa from '@/platform/security/rsaEncryption';
import * as analytics from '@/shared/analytics/analytics';
import { env } from '@/shared/environment';
import { sessionEvents } from '@/shared/events/sessionEvents';
import { appAuthToken } from '@/shared/session/appToken';
import { askBank } from '@/state/actions/request';
import { extendSession } from '@/state/actions/session/extendSession';
import { logout } from '@/state/actions/session/logout';
import { verifyCrmId } from '@/state/actions/session/verifyCrmId';
import { actionTypes } from '@/state/actionTypes';
import { type AppStore, createAppStore } from '@/state/store';
import { startUp } from './startUp';

const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const pem = publicKey.export({ type: 'spki', format: 'pem' }).toString();

const bank = connectBank();
let store: AppStore;
let listen: jest.SpyInstance;

beforeEach(() => {
  jest.replaceProperty(env, 'API_KEY', 'the key');
  jest.replaceProperty(env, 'PIN_VERIFICATION_PUBLIC_KEY', pem);
  jest.spyOn(connectivity, 'onConnectivityChange').mockReturnValue(() => {});
  listen = jest.spyOn(sessionEvents, 'listen');
  bank.answerEverything({ body: [] });
  store = createAppStore();
});

// A run of the app listens for good; the next test has a run of its own.
afterEach(() => {
  for (const { value: stopListening } of listen.mock.results) stopListening();
});

async function askAtOnce() {
  startUp(store.dispatch);
  await store.dispatch(askBank(api => api.getFaq()));
  return bank.callsTo('/api/faq')[0]?.headers ?? {};
}

describe('the very first request', () => {
  test('carries the trace id, and the API key so that only the bank can read it', async () => {
    const encrypt = rsa.encryptWithPublicKey;
    jest
      .spyOn(rsa, 'encryptWithPublicKey')
      .mockImplementationOnce((key, text) => wait(100).then(() => encrypt(key, text)));
    const headers = await askAtOnce();
    expect(headers['span-id']).toHaveLength(36);
    const block = privateDecrypt(
      { key: privateKey, padding: constants.RSA_NO_PADDING },
      Buffer.from(headers['x-api-key'] ?? '', 'base64'),
    );
    expect(block.toString('utf8', block.indexOf(0, 2) + 1)).toBe('the key');
  });

  test.each([
    ['missing', '', 'Error_Setting_Api_Key'],
    ['broken', 'no key', 'API_KEY_Encryption_Failed'],
  ])('goes without the API key where the public key is %s', async (_, key, event) => {
    jest.replaceProperty(env, 'PIN_VERIFICATION_PUBLIC_KEY', key);
    const logEvent = jest.spyOn(analytics, 'logEvent');
    expect(await askAtOnce()).toHaveProperty('x-api-key', '');
    expect(logEvent.mock.calls.map(([name]) => name)).toContain(event);
  });

  test('goes without a trace id where none can be drawn', async () => {
    jest.spyOn(random, 'uuid').mockImplementationOnce(() => {
      throw new Error('No source');
    });
    const logEvent = jest.spyOn(analytics, 'logEvent');
    expect(await askAtOnce()).toHaveProperty('span-id', '');
    expect(logEvent).toHaveBeenCalledWith('Error_Setting_Trace_Id, Error: No source');
  });

  test("doesn't carry the token that a killed run left behind", async () => {
    await appAuthToken.storeSessionToken({ sessionToken: 'left.behind.here' });
    expect(await askAtOnce()).not.toHaveProperty('authorization');
  });
});

describe('what was begun before a logout', () => {
  const reports = () => bank.callsTo('/api/report-discrepancy');
  const foreignRecords = () => verifyCrmId([{ crmId: '8' }, { crmId: '9' }], '/api/accounts');
  let spanId: string;

  beforeEach(async () => {
    startUp(store.dispatch);
    await appAuthToken.storeSessionToken({ sessionToken: 'of.this.session' });
    store.dispatch({ type: actionTypes.SET_CRM_ID, payload: '7' });
    spanId = store.getState().traceId.traceId;
  });

  test("reports each of another customer's records in the name of the old session", async () => {
    store.dispatch(foreignRecords());
    await waitFor(() => expect(reports()).toHaveLength(2));
    const headers = { 'span-id': spanId, authorization: 'Bearer of.this.session' };
    expect(reports()).toMatchObject([{ headers }, { headers }]);
  });

  test("reports another run's token with that very token", async () => {
    const foreign = newSession({ 'span-id': 'another run' });
    bank.answer('POST /api/session', foreign);
    await store.dispatch(extendSession());
    await waitFor(() => expect(reports()).toHaveLength(1));
    expect(reports()[0]).toMatchObject({
      headers: { ...foreign.headers, 'span-id': spanId },
      body: { type: 'span-id', spanId, conflictId: 'another run' },
    });
    expect(await appAuthToken.getSessionToken()).toBeNull();
  });

  test.each([
    ['a refusal', { status: 401, body: { details: 'Session has been invalidated.' } }],
    ['a new token', newSession()],
  ])('leaves the next session alone when %s comes late', async (_, answer) => {
    bank.answer('POST /api/session', answer);
    const extension = store.dispatch(extendSession());
    store.dispatch(logout());
    await appAuthToken.storeSessionToken({ sessionToken: 'the.next.one' });
    await extension;
    expect(await appAuthToken.getSessionToken()).toMatchObject({ sessionToken: 'the.next.one' });
  });
});
