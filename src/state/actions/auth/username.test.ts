import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { createAppStore } from '../../store';
import { getUsername, rememberUsername, saveUsername } from './username';

test.each([
  ['a first one that is wanted', null, true, 'ann'],
  ['a first one that is not', null, false, null],
  ['another one', 'bob', true, 'ann'],
  ['one that is no longer wanted', 'bob', false, null],
])('after a login the phone remembers %s', async (_, before, isWanted, after) => {
  await storeDataToAsyncStorage('username', before);
  const { dispatch } = createAppStore();
  await dispatch(getUsername());
  dispatch(rememberUsername(isWanted));
  dispatch(saveUsername('ann'));
  expect(await getDataFromAsyncStorage('username')).toBe(after);
});

test('a choice that was taken back before the login changes nothing', async () => {
  await storeDataToAsyncStorage('username', 'bob');
  const { dispatch, getState } = createAppStore();
  await dispatch(getUsername());
  dispatch(rememberUsername(false));
  dispatch(rememberUsername(true));
  dispatch(saveUsername('bob'));
  expect(await getDataFromAsyncStorage('username')).toBe('bob');
  expect(getState().saveUsername.username).toBe('bob');
});

test('a login before the phone has looked forgets nothing', async () => {
  await storeDataToAsyncStorage('username', 'bob');
  createAppStore().dispatch(saveUsername('ann'));
  expect(await getDataFromAsyncStorage('username')).toBe('bob');
});

test('a choice made before the phone has looked stands', async () => {
  await storeDataToAsyncStorage('username', null);
  const { dispatch, getState } = createAppStore();
  const looking = dispatch(getUsername());
  dispatch(rememberUsername(true));
  await looking;
  expect(getState().saveUsername.isUsernameSaved).toBe(true);
});
