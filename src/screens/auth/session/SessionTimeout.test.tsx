import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import * as appState from '@/platform/device/appState';
import { SessionTimeout as door } from '@/shared/overlays';
import { isFetching, setRequestMadeStatus } from '@/state/actions/global/global';
import * as extension from '@/state/actions/session/extendSession';
import { logout } from '@/state/actions/session/logout';
import { createAppStore } from '@/state/store';
import { SessionTimeout } from './SessionTimeout';

const minute = 60_000;
const lifetime = 5 * minute;

let store: ReturnType<typeof createAppStore>;
let extend: jest.SpyInstance;
let comeBack: () => void;

beforeEach(() => {
  jest.useFakeTimers();
  extend = jest
    .spyOn(extension, 'extendSession')
    .mockReturnValue(async () => ({ ok: true, data: undefined }));
  jest.spyOn(appState, 'onAppStateChange').mockImplementation(listener => {
    comeBack = () => listener('active');
    return () => {};
  });

  store = createAppStore();
  render(
    <Provider store={store}>
      <SessionTimeout />
    </Provider>,
  );
  act(() => door.reset(lifetime));
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** The clock on the wall goes on, the timers don't. */
const sleep = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds);

const isAsked = () => screen.queryByText('Still There?') !== null;
const isLoggedOut = () => store.getState().auth.state === 'LOGOUT_SUCCESS';

test('an idle customer is asked a minute before the end, and logged out at the end', async () => {
  await pass(4 * minute - 1);
  expect(isAsked()).toBe(false);
  await pass(1);
  expect(isAsked()).toBe(true);
  expect(extend).not.toHaveBeenCalled();

  await pass(minute - 1);
  expect(isLoggedOut()).toBe(false);
  await pass(1);
  expect(isLoggedOut()).toBe(true);
  expect(isAsked()).toBe(false);
});

test('a customer who uses the app goes on without being asked, until they stop', async () => {
  store.dispatch(setRequestMadeStatus(true));
  await pass(3.5 * minute);
  expect(extend).toHaveBeenCalledTimes(1);
  act(() => door.reset(lifetime));
  await pass(4 * minute - 1);
  expect(isAsked()).toBe(false);
  await pass(minute + 1);
  expect(isLoggedOut()).toBe(true);
  expect(extend).toHaveBeenCalledTimes(1);
});

test('a session that ended while the phone slept is over as soon as the app is back', () => {
  sleep(lifetime);
  act(comeBack);
  expect(isLoggedOut()).toBe(true);
  expect(isAsked()).toBe(false);
});

test('a clock that is set back keeps no session open', async () => {
  sleep(-60 * minute);
  await pass(lifetime);
  expect(isLoggedOut()).toBe(true);
});

test('an extension counts from when the bank was asked, however late its answer came', async () => {
  await pass(4 * minute);
  fireEvent.press(screen.getByText('EXTEND MY SESSION'));
  expect(isAsked()).toBe(false);
  const askedAt = Date.now();
  sleep(3 * minute);
  act(() => door.reset(lifetime, askedAt));
  await pass(2 * minute - 1);
  expect(isLoggedOut()).toBe(false);
  await pass(1);
  expect(isLoggedOut()).toBe(true);
});

test('a refused extension brings the question back, and leaves the end where it was', async () => {
  extend.mockReturnValue(async () => ({ ok: false, reason: 'failed', error: { status: 500 } }));
  await pass(4 * minute);
  fireEvent.press(screen.getByText('EXTEND MY SESSION'));
  await pass(1000);
  expect(isAsked()).toBe(true);
  await pass(minute);
  expect(isLoggedOut()).toBe(true);
});

test('a screen reader meets the question only once the loader over it has gone', async () => {
  act(() => void store.dispatch(isFetching(true)));
  await pass(4 * minute);
  expect(isAsked()).toBe(false);
  act(() => void store.dispatch(isFetching(false)));
  expect(isAsked()).toBe(true);
});

test('the question goes when the customer is logged out in another way', async () => {
  await pass(4 * minute);
  act(() => store.dispatch(logout()));
  expect(isAsked()).toBe(false);
});
