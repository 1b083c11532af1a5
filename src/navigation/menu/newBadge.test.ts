import AsyncStorage from '@react-native-async-storage/async-storage';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { getShouldShowNewBadge, getUnseenMenuItemKeys, incrementMenuOpenCount } from './newBadge';

beforeEach(() => AsyncStorage.clear());

const news = ['Manage Accounts.Brindel', 'Support.Branch Visit'];

test('badges show during three openings of each menu', async () => {
  const shown: boolean[] = [];
  for (const _ of [1, 2, 3, 4, 5]) {
    shown.push(await getShouldShowNewBadge('Main'));
    await incrementMenuOpenCount('Main');
  }
  expect(shown).toEqual([true, true, true, false, false]);
  expect(await getUnseenMenuItemKeys('Main')).toEqual([]);
  expect(await getShouldShowNewBadge('Login')).toBe(true);
});

test.each([
  ['nothing', null, true, news],
  ['garbage', 'garbage', true, news],
  ['an item that came later', { count: 4, viewed: [news[0]] }, true, [news[1]]],
  ['everything viewed', { count: 1, viewed: news }, false, []],
])('after %s was stored', async (_, record, isShown, unseen) => {
  await storeDataToAsyncStorage('menuOpenCountMain', record);
  expect(await getUnseenMenuItemKeys('Main')).toEqual(unseen);
  expect(await getShouldShowNewBadge('Main')).toBe(isShown);
});

test('an item that comes later is called new for three openings more', async () => {
  await storeDataToAsyncStorage('menuOpenCountMain', { count: 4, viewed: [news[0]] });
  const shown: boolean[] = [];
  for (const _ of [1, 2, 3, 4]) {
    shown.push(await getShouldShowNewBadge('Main'));
    await incrementMenuOpenCount('Main');
  }
  expect(shown).toEqual([true, true, true, false]);
});
