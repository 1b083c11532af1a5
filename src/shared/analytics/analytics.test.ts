import { analyticsService } from '@/platform/services/analyticsService';
import { feedbackService } from '@/platform/services/feedbackService';
import { setUserId } from '../session/analyticsUser';
import { maskSecrets } from '../texts/maskSecrets';
import { logEvent } from './analytics';

const log = jest.spyOn(analyticsService, 'logEvent');
const engage = jest.spyOn(feedbackService, 'engage');
const nameUser = jest.spyOn(analyticsService, 'setUserId');

test('names are cleaned and cut for the analytics, and whole for the feedback', () => {
  const name = 'Error_Setting_Trace_Id, no random source on this phone';
  logEvent(name);
  expect(log).toHaveBeenCalledWith('Error_Setting_Trace_Id__no_random_source', undefined);
  expect(engage).toHaveBeenCalledWith(name);
});

test('outcomes of requests are no business of the feedback service', () => {
  logEvent('R_Login_S', { statusCode: 200 });
  expect(log).toHaveBeenCalledWith('R_Login_S', { statusCode: 200 });
  expect(engage).not.toHaveBeenCalled();
});

test('secrets are masked at any depth, on a copy', () => {
  const request = {
    headers: { authorization: 'Bearer x', 'X-RSA-AA-COOKIE': 'y', Accept: 'application/json' },
    body: { username: 'jane', cards: [{ debitCardNumber: '4111', trn: 7 }], pin: null },
    payee: { merchantFieldValue: '4765210000008814', cardNumber: '4765210000008814' },
  };
  const before = structuredClone(request);
  const masked = expect.stringMatching(/^•+$/);
  expect(maskSecrets(request)).toEqual({
    headers: { authorization: masked, 'X-RSA-AA-COOKIE': masked, Accept: 'application/json' },
    body: { username: 'jane', cards: [{ debitCardNumber: masked, trn: masked }], pin: masked },
    payee: { merchantFieldValue: masked, cardNumber: masked },
  });
  expect(request).toEqual(before);
});

test('until a customer logs in, an installation keeps one name', async () => {
  await setUserId();
  await setUserId('');
  await setUserId('crm-1');
  const [first, second, third] = nameUser.mock.calls.map(([id]) => id);
  expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect([second, third]).toEqual([first, 'crm-1']);
});
