import { actionTypes } from '../actionTypes';
import { createAppStore } from '../store';
import { selectBankTimeNow, selectCurrentDate } from './currentDate';

afterEach(() => jest.useRealTimers());

function stateAfterFiveMinutes(currentDateTime: string | undefined) {
  jest.useFakeTimers({ now: new Date(2030, 0, 1, 8, 0) });
  const { dispatch, getState } = createAppStore();
  dispatch({
    type: actionTypes.UserProfile.SUCCESS,
    payload: { currentDateTime, receivedAt: Date.now() },
  });
  jest.advanceTimersByTime(5 * 60_000);
  return getState();
}

test("the bank's time goes on from what it told, whatever the phone's clock says", () => {
  const state = stateAfterFiveMinutes('2021-03-30 23:58:00.000');
  expect(selectBankTimeNow(state)).toBe('2021-03-31 00:03:00.000');
  expect(selectCurrentDate(state)).toBe('2021-03-30 23:58:00.000');
});

test.each([undefined, 'soon'])("told %p, the time is the phone's", told => {
  expect(selectBankTimeNow(stateAfterFiveMinutes(told))).toBe('2030-01-01 08:05:00.000');
});
