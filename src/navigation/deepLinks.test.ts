/*
 * Runs the matcher over a table of routes and links, then with several routes at once, and last
 * through the hook that feeds it. The matcher is one module-wide object, so its lists and `heard`
 * are emptied before each test, or routes of one case would answer in the next. The callback
 * `hear` fills `heard`, which is compared with the expected links.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { type DeepLink, deepLinkMatcher, useDeepLinks } from './deepLinks';

const heard: DeepLink[] = [];
const hear = (link: DeepLink) => void heard.push(link);

beforeEach(() => {
  deepLinkMatcher.resetSchemes();
  deepLinkMatcher.resetRoutes();
  deepLinkMatcher.addScheme('jzav://');
  heard.length = 0;
});

test.each<[string | RegExp, string, object | undefined]>([
  ['/pay', 'jzav://pay', { path: '/pay' }],
  ['/', 'jzav://', { path: '/' }],
  ['/pay', 'jzav://pay/42', undefined],
  ['/pay', 'JZAV://pay', undefined],
  ['/pay', 'https://pay', undefined],
  ['/pay/:id', 'jzav://pay/42', { path: '/pay/42', id: '42' }],
  ['/pay/:id', 'jzav://pay/42/x', undefined],
  ['/pay/:id/to/:name', 'jzav://pay/42/to/may', { path: '/pay/42/to/may', id: '42', name: 'may' }],
  ['/:id/:id', 'jzav://first/second', { path: '/first/second', id: 'first' }],
  ['/pay/:/now', 'jzav://pay/42/now', undefined],
  [/^\/pay\/(\d+)$/g, 'jzav://pay/42', { path: '/pay/42', match: expect.arrayContaining(['42']) }],
])('the route %s for the link %s', (expression, url, link) => {
  deepLinkMatcher.addRoute(expression, hear);
  // The same link is sent twice because a regular expression with the flag "g" remembers where it
  // stopped: used directly, the last row would match the first time and fail the second.
  for (const time of ['first', 'again']) {
    expect([time, deepLinkMatcher.evaluateUrl(url)]).toEqual([time, link !== undefined]);
  }
  expect(heard).toEqual(link ? [1, 2].map(() => ({ scheme: 'jzav://', ...link })) : []);
});

test('every route that matches is called, and a removed one no more', () => {
  deepLinkMatcher.addRoute('/pay', hear);
  deepLinkMatcher.addRoute(/pay/, hear);
  deepLinkMatcher.removeRoute('/other');
  deepLinkMatcher.evaluateUrl('jzav://pay');
  expect(heard).toHaveLength(2);

  deepLinkMatcher.removeRoute('/pay');
  deepLinkMatcher.evaluateUrl('jzav://pay');
  // Two calls came from the first link; the second link adds only that of /pay/, which makes
  // three.
  expect(heard).toHaveLength(3);
});

test('the link that opened the app reaches its route, though iOS denies that any app could open it', async () => {
  deepLinkMatcher.resetSchemes();
  deepLinkMatcher.addRoute('/pay/:id', hear);
  jest.mocked(Linking.getInitialURL).mockResolvedValueOnce('jzav://pay/42');
  jest.mocked(Linking.canOpenURL).mockResolvedValue(false);

  const { unmount } = renderHook(useDeepLinks);
  // Drawn anew in the same process, before the old drawing is taken down.
  renderHook(useDeepLinks);
  // Taking the first drawing down ends its subscription but must leave the scheme that the second
  // one registered, since the opening link is evaluated only after its promise settles.
  unmount();
  await act(async () => {});
  expect(heard).toEqual([{ scheme: 'jzav://', path: '/pay/42', id: '42' }]);
});
