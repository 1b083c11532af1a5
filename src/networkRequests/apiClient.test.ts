import { answered, caller } from '@tests/bank/caller';
import { connectBank } from '@tests/bank/connectBank';
import { sessionToken } from '@tests/bank/sessionToken';
import type { Answer } from '@tests/bank/startBank';
import * as ipAddress from '@/platform/network/ipAddress';
import * as deviceProfile from '@/platform/security/deviceProfile';
import { env } from '@/shared/environment';
import { isEmptyError } from '@/shared/errors';
import { type SessionEvent, sessionEvents } from '@/shared/events/sessionEvents';
import { type SessionTimeoutEvent, sessionTimeoutEvents } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { fromBase64 } from '@/shared/texts/base64';
import { createApiClient } from './apiClient';
import { exchange } from './exchange';
import { type NetworkLogEntry, networkLogSubject } from './networkLog';

const bank = connectBank();
let isSessionAlive: boolean;
let events: SessionEvent[];
let lifetimes: SessionTimeoutEvent[];

const credentials = { username: 'ann', password: 'secret' };
const session = { sessionToken: 'header.claims.signature' };
const loggedIn = () => createApiClient(caller({ session, isSessionAlive: () => isSessionAlive }));
const loggedOut = () => createApiClient(caller());
const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => Promise.reject(new Error('It did not fail')),
    (failure: unknown) => failure,
  );
const sentHeaders = () => bank.calls.at(-1)?.headers ?? {};

sessionEvents.listen(event => events.push(event));
sessionTimeoutEvents.listen(event => lifetimes.push(event));

beforeEach(() => {
  bank.answerEverything({ body: [] });
  events = [];
  lifetimes = [];
  jest.spyOn(ipAddress, 'getIpAddress').mockResolvedValue('10.0.0.7');
  isSessionAlive = true;
});

test.each(['9999999999999999', '"9999999999999999"', '7'])(
  'the id %s goes back as it came',
  async id => {
    const path = '/api/transfers/beneficiaries/';
    bank.answer(`GET ${path}`, { text: `[{"id": ${id}, "beneficiaryName": "\\"id\\": 1"}]` });
    const [beneficiary] = await loggedIn().getBeneficiaryDetails();
    await loggedIn().deleteBeneficiary(beneficiary?.id ?? '');
    expect(bank.calls.at(-1)?.path).toBe(path + id.replaceAll('"', ''));
  },
);

describe('every request', () => {
  const standard = {
    'span-id': 'trace-1',
    'analytics-device-os': 'android',
    'analytics-device-ip': '10.0.0.7',
    'x-forwarded-for': '10.0.0.7',
    'x-api-key': 'abcdef',
    authorization: 'Bearer header.claims.signature',
  };

  test('says who asks', async () => {
    await loggedIn().getFaq();
    expect(sentHeaders()).toMatchObject(standard);
    expect(sentHeaders()).not.toHaveProperty('content-type');
  });

  test('announces JSON when it changes something, with or without a body', async () => {
    await loggedIn().toggleCreditCardStatus('7', 'block');
    expect(sentHeaders()).toMatchObject({
      ...standard,
      accept: 'application/json',
      'content-type': 'application/json',
    });
  });

  test('goes on without an address, and without a session', async () => {
    jest.spyOn(ipAddress, 'getIpAddress').mockResolvedValue(null);
    await loggedOut().getFaq();
    const names = Object.keys(sentHeaders());
    expect(names).toContain('span-id');
    expect(names).not.toContain('analytics-device-ip');
    expect(names).not.toContain('x-forwarded-for');
    expect(names).not.toContain('authorization');
  });

  test('carries the cookie that the bank gave this device last', async () => {
    bank.answer('GET /api/faq', { status: 500, headers: { 'x-rsa-aa-cookie': 'first' }, body: {} });
    await loggedIn()
      .getFaq()
      .catch(() => undefined);
    await loggedIn().getAtms();
    expect(sentHeaders()).toHaveProperty('x-rsa-aa-cookie', 'first');
  });

  test('but a login and an extension keeps the session alive', async () => {
    await loggedIn().extendSession();
    expect(events).toEqual([]);
    await loggedIn().getFaq();
    expect(events).toEqual([{ kind: 'used' }]);
  });
});

test.each([
  ['the profile', { HardwareID: '1', DeviceModel: 'S10', DeviceName: 'Añn' }],
  ['an empty one where there is none', undefined],
])('the device is described by %s', async (_, profile) => {
  jest.spyOn(deviceProfile, 'collectDeviceProfile').mockResolvedValue(profile);
  await loggedIn().getMerchants();
  const header = sentHeaders()['x-rsa-aa-device-info'] ?? '';
  expect(JSON.parse(fromBase64(header))).toEqual(profile ?? {});
});

describe('the answer to a token challenge', () => {
  const ids = { rsaAAActionCode: 'CHALLENGE', rsaAASessionId: 's', rsaAATransactionId: 't' };
  const first = { ...ids, detail: 'OTP+PIN required' };
  const next = { ...ids, code: 'am', authenticationToken: 'next' };
  const sentIds = {
    'x-rsa-aa-action-code': 'CHALLENGE',
    'x-rsa-aa-session-id': 's',
    'x-rsa-aa-transaction-id': 't',
  };

  test.each([
    ['a first code', first, { ...sentIds, 'x-rsa-passcode': '123456' }],
    [
      'another code after a wrong one',
      { ...next, message: 'ACCESS_DENIED' },
      { ...sentIds, 'x-rsa-am-code': 'am', 'x-rsa-passcode': '123456' },
    ],
    [
      'the next code',
      { ...next, message: 'NEW_CODE_REQUIRED' },
      {
        ...sentIds,
        'x-rsa-am-code': 'am',
        'x-rsa-otp': '123456',
        'x-rsa-authentication-token': 'next',
      },
    ],
    ['nothing without a challenge', {}, {}],
  ])('is %s, and the log does not show it', async (_, challenge, expected) => {
    const logged = jest.fn();
    const stopListening = networkLogSubject.listen(logged);
    await createApiClient(caller({ challenge: answered(challenge) })).deletePayee(3);
    stopListening();
    const sent = Object.entries(sentHeaders()).filter(([name]) =>
      /^x-rsa-(?!aa-cookie|aa-device)/.test(name),
    );
    expect(Object.fromEntries(sent)).toEqual(expected);
    expect(JSON.stringify(logged.mock.calls)).not.toMatch(/"123456"|"next"/);
  });
});

describe('a session', () => {
  const claims = { exp: 99, lifetime: 300_000, 'span-id': 'trace-1', crmId: '204' };
  const withToken = (changes = {}): Answer => ({
    headers: { authorization: sessionToken({ ...claims, ...changes }) },
  });

  beforeEach(() => appAuthToken.deleteSessionToken());

  test('begins with the token of a login, which the next reader finds', async () => {
    bank.answer('POST /api/login', withToken());
    await loggedOut().login(credentials);
    expect(await appAuthToken.getSessionToken()).toEqual({
      sessionToken: sessionToken(claims).slice('Bearer '.length),
      expiry: 99,
      lifetime: 300_000,
    });
    expect(lifetimes).toMatchObject([{ lifetime: 300_000 }]);
  });

  test('counts from when the bank was asked, not from its late answer', async () => {
    let receivedAt = 0;
    bank.answer('POST /api/session', () => {
      receivedAt = Date.now();
      return { ...withToken(), delay: 20 };
    });
    await loggedIn().extendSession();
    const [event] = lifetimes;
    expect(event && 'since' in event && event.since <= receivedAt).toBe(true);
  });

  test('can begin without its timer', async () => {
    bank.answer('POST /api/login', withToken());
    await loggedOut().login(credentials, true);
    expect(await appAuthToken.getSessionToken()).not.toBeNull();
    expect(lifetimes).toEqual([]);
  });

  test.each([
    ['none', {}],
    ['an unreadable one', { authorization: 'Bearer nonsense' }],
  ])('does not begin with a token like %s', async (_, headers) => {
    bank.answer('POST /api/login', { headers });
    expect(isEmptyError(await failureOf(loggedOut().login(credentials)))).toBe(true);
  });

  test('ends when its token was made for another run of the app', async () => {
    bank.answer('POST /api/session', withToken({ 'span-id': 'other' }));
    await loggedIn().extendSession();
    expect(lifetimes).toEqual([]);
    expect(events).toEqual([
      {
        kind: 'mismatched',
        discrepancy: {
          conflictType: 'span-id',
          spanId: 'trace-1',
          crmId: '204',
          conflictId: 'other',
          endpoint: '/api/session',
        },
      },
    ]);
  });

  test('ends when the bank refuses to extend it', async () => {
    bank.answer('POST /api/session', { status: 401, body: { status: '401' } });
    await expect(loggedIn().extendSession()).rejects.toEqual({ status: '401' });
    expect(events).toEqual([{ kind: 'refused' }]);
  });

  test('ends when the customer logs in somewhere else', async () => {
    const body = { status: '401', details: 'Session has been invalidated.' };
    bank.answer('GET /api/faq', { status: 401, body });
    // Who has no session can't lose it: a logout asks the bank again.
    await expect(loggedOut().getFaq()).rejects.toEqual(body);
    expect(events).not.toContainEqual({ kind: 'invalidated' });
    await expect(loggedIn().getFaq()).rejects.toEqual(body);
    expect(events).toContainEqual({ kind: 'invalidated' });
  });

  test('that was left does not come back with a late extension', async () => {
    bank.answer('POST /api/session', () => {
      isSessionAlive = false;
      return withToken();
    });
    await loggedIn().extendSession();
    expect(await appAuthToken.getSessionToken()).toBeNull();
    expect(lifetimes).toEqual([]);
  });
});

test.each<[string, Answer]>([
  ['nothing', { text: '' }],
  ['an empty record', { body: {} }],
  ['a page', { text: '<html>Down for maintenance</html>' }],
  ['half a JSON', { text: '[{"categoryTitle":' }],
  ['no list', { body: { categories: [] } }],
  ['a list of something else', { body: [null, 3] }],
  ['500 and nothing', { status: 500, text: '' }],
  ['500 and null', { status: 500, text: 'null' }],
  ['500 and a page', { status: 502, text: '<html>Bad gateway</html>' }],
])('an answer that is %s is one understood failure', async (_, answer) => {
  bank.answer('GET /api/faq', answer);
  const failure = await failureOf(loggedIn().getFaq());
  // The state tells by its error that there was one.
  expect(failure).toBeTruthy();
  expect(isEmptyError(failure)).toBe(true);
});

test.each(['before', 'within'] as const)('an answer that hangs %s is given up', async hangs => {
  bank.answer('GET /api/faq', { hangs, text: '[' });
  const message = { requestName: 'GetFaqs', method: 'GET', url: '/api/faq', headers: {} };
  await expect(exchange(env.MOBILE_API_URL, { ...message, timeoutPeriod: 60 })).rejects.toThrow(
    'Network timeout after 60ms',
  );
});

test('the network log shows a request and its answer, but no secret', async () => {
  const entries: NetworkLogEntry[] = [];
  const stopListening = networkLogSubject.listen(entry => entries.push(entry));
  bank.answer('POST /api/login', { headers: { authorization: 'Bearer nonsense' } });
  await loggedIn()
    .login(credentials)
    .catch(() => undefined);
  stopListening();

  const [asked, answered] = entries;
  expect(asked).toMatchObject({ url: '/login', request: { body: { username: 'ann' } } });
  expect(answered).toMatchObject({ requestId: asked?.requestId, response: { statusCode: 200 } });
  expect(JSON.stringify(entries)).not.toMatch(/secret|abcdef|claims|nonsense/);
  expect(bank.calls.at(-1)?.body).toMatchObject({ password: 'secret' });
});

test('the network log does not go on waiting for an answer that was a page', async () => {
  const entries: NetworkLogEntry[] = [];
  const stopListening = networkLogSubject.listen(entry => entries.push(entry));
  bank.answer('GET /api/faq', { status: 502, text: '<html>Bad gateway</html>' });
  await failureOf(loggedIn().getFaq());
  stopListening();

  expect(entries.at(-1)?.response).toMatchObject({ statusCode: 502 });
});
