/*
 * Sends steps through networkLog and checks what requestLog keeps of them and how describeRequest
 * words it. The log is shared and not emptied between the tests, so requests of the first are
 * still there in the second, which therefore looks at the end of the list or at certain ids.
 */
import { networkLog } from '@/networkRequests/networkLog';
import { describeRequest } from './describeRequest';
import { requestLog, stateOf } from './requestLog';

// Has to run before the first request is logged, since earlier steps are not kept.
requestLog.follow();

const answer = (statusCode: number) => ({
  response: { headers: {}, statusCode },
  responseTime: 12,
});

test.each([
  ['pending', {}, 'loading', 'Pending `Get'],
  ['answered', answer(200), 'success', '200 - Success `Get [12 ms]'],
  ['answered with an unnamed status', answer(204), 'success', '204 - `Get [12 ms]'],
  ['not modified', answer(304), 'error', '304 - `Get [12 ms]'],
  ['refused', answer(403), 'error', '403 - Forbidden `Get [12 ms]'],
  [
    'too late',
    { timeout: true, errorMessage: 'Network timeout', responseTime: 12 },
    'timeout',
    '[Network timeout] `Get [12 ms]',
  ],
] as const)('a request that is %s', (_, step, state, description) => {
  const requestId = networkLog.LogRequest({ url: '/faq', method: 'GET' });
  // Has the id of the first step, so it is merged into that entry: the url and method stay and the
  // answer is added.
  networkLog.LogRequest({ requestId, ...step });
  const entry = requestLog.read()[requestId];
  expect(entry && stateOf(entry)).toBe(state);
  expect(entry && describeRequest(entry)).toBe(description);
});

test('requests keep their order, and clearing leaves those without an answer', () => {
  const [first, second, third] = ['/a', '/b', '/c'].map(url => networkLog.LogRequest({ url }));
  networkLog.LogRequest({ requestId: third, ...answer(200) });
  networkLog.LogRequest({ requestId: first, ...answer(200) });
  const urls = () => Object.values(requestLog.read()).map(({ url }) => url);
  // The answers came for /c and then /a, yet the list keeps the order of sending.
  expect(urls().slice(-3)).toEqual(['/a', '/b', '/c']);

  requestLog.clearCompleted();
  expect(urls().slice(-1)).toEqual(['/b']);
  // The keys of an object are strings, while the ids are numbers.
  expect(Object.keys(requestLog.read())).not.toContain(String(first));
  expect(Object.keys(requestLog.read())).toContain(String(second));
});
