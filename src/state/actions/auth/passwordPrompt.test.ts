import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { countBiometricLogin, nextPromptDate, overduePeriod } from './passwordPrompt';

const now = new Date(2026, 0, 31, 12).getTime();
beforeEach(() => jest.useFakeTimers({ now }));

const weekly = { isEnabled: true, type: 'WEEKLY' };

test.each([
  ['due since a second', { ...weekly, interval: now - 1000 }, 'a week'],
  ['due by a date as text', { ...weekly, interval: new Date(now - 1000).toISOString() }, 'a week'],
  ['due in a second', { ...weekly, interval: now + 1000 }, undefined],
  ['never set', { ...weekly, interval: null }, 'a week'],
  ['declined', { ...weekly, isEnabled: false, interval: 1 }, undefined],
  ['switched off in the settings', { isEnabled: true, type: '', interval: '' }, undefined],
])('a password prompt, %s', (_, prompt, period) => expect(overduePeriod(prompt)).toBe(period));

test('a month is a month of the calendar', () => {
  expect(nextPromptDate('MONTHLY')).toBe(new Date(2026, 1, 28, 12).getTime());
});

test.each([
  ['nothing', null, 1],
  ['four', 4, 5],
  ['all that are counted', 25, 25],
])('a biometric login is counted after %s', async (_, interval, count) => {
  await storeDataToAsyncStorage('passwordPromptInterval', interval);
  countBiometricLogin({ isEnabled: null, type: null, interval });
  expect(await getDataFromAsyncStorage('passwordPromptInterval')).toBe(count);
});
