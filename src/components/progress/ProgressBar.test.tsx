import { act, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '../overlays/OverlayHost';
import { ProgressBar } from './ProgressBar';

jest.useFakeTimers();

const handleSuccess = jest.fn();
beforeEach(() => handleSuccess.mockClear());

const sheet = (states: readonly string[], isVisible = true) => (
  <OverlayHost>
    <ProgressBar
      endpointData={states.map(state => ({ completionTime: 10, state }))}
      isVisible={isVisible}
      handleSuccess={handleSuccess}
      message={{ beginning: 'Making sure', middle: 'MARLON', end: 'gets it...' }}
    />
  </OverlayHost>
);

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('success is told once, shortly after the last request’s, and by no clock', () => {
  render(sheet(['REQUEST', 'REQUEST']));
  expect(screen.getByText('Making sure Marlon gets it...')).toBeOnTheScreen();
  wait(600_000);
  screen.rerender(sheet(['LOGIN_SUCCESS', 'REQUEST']));
  wait(600_000);
  expect(handleSuccess).not.toHaveBeenCalled();

  screen.rerender(sheet(['LOGIN_SUCCESS', 'TRANSFER_SUCCESS']));
  wait(399);
  expect(handleSuccess).not.toHaveBeenCalled();
  // The slice goes on to its next action.
  screen.rerender(sheet(['LOGIN_SUCCESS', 'CLEAR_TRANSFER_ERROR']));
  wait(600_000);
  expect(handleSuccess).toHaveBeenCalledTimes(1);
});

test('a sheet that has gone tells nothing, and the next one starts anew', () => {
  render(sheet(['MOBILE_TOP_UP_SUCCESS']));
  wait(300);
  screen.rerender(sheet(['MOBILE_TOP_UP_SUCCESS'], false));
  wait(1000);
  screen.rerender(sheet(['MOBILE_TOP_UP_REQUEST']));
  wait(1000);
  expect(handleSuccess).not.toHaveBeenCalled();

  screen.rerender(sheet(['MOBILE_TOP_UP_SUCCESS']));
  wait(1000);
  expect(handleSuccess).toHaveBeenCalledTimes(1);
});

test('a failure closes the sheet', () => {
  render(sheet(['MOBILE_TOP_UP_REQUEST']));
  screen.rerender(sheet(['MOBILE_TOP_UP_FAILURE']));
  expect(screen.queryByText(/Making sure/)).toBeNull();
  wait(1000);
  expect(handleSuccess).not.toHaveBeenCalled();
});
