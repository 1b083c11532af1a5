import { deviceFacts } from '@/platform/device/deviceFacts';
import { compareVersions, getAppVersion, isCriticalUpdate } from './versions';

test.each([
  ['24.6', '24.6.0', 0],
  ['24.10.0', '24.9.9', 1],
  ['24.6.0', '24.6.1', -1],
  ['24.6.0.7', '24.6.0', 1],
  ['24.beta', '24.0', 0],
])('%s against %s: %d', (a, b, order) => {
  expect(compareVersions(a, b)).toBe(order);
});

test.each([
  ['24.6.0.7', { android: '24.6.0', ios: '99.0.0' }, false],
  ['24.6.0.7', { android: '24.6.1' }, true],
  ['24.6.0.7', { ios: '99.0.0' }, false],
  ['24.6.0.7', undefined, false],
])('with %s installed and %p out, an update is due: %p', (installed, latest, isDue) => {
  jest.replaceProperty(deviceFacts, 'appVersion', installed);
  expect(isCriticalUpdate(latest)).toBe(isDue);
});

test('the bank hears no build number', () => {
  jest.replaceProperty(deviceFacts, 'appVersion', '24.6.0.7');
  expect(getAppVersion()).toBe('24.6.0');
  jest.replaceProperty(deviceFacts, 'appVersion', 'local');
  expect(getAppVersion()).toBe('');
});
