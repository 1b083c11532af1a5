import { act, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '../overlays/OverlayHost';
import { ProgressBar } from './ProgressBar';

jest.useFakeTimers();

const handleSuccess = jest.fn();
const sheet = (successes: readonly boolean[], isVisible = true) => (
  <OverlayHost>
    <ProgressBar
      endpointData={successes.map(hasSucceeded => ({ completionTime: 10, hasSucceeded }))}
      isVisible={isVisible}
      handleSuccess={handleSuccess}
      message={{ beginning: 'Making sure', middle: 'MARLON', end: 'gets it...' }}
    />
  </OverlayHost>
);

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('success is told once, shortly after the last request’s, and by no clock', () => {
  render(sheet([false, false]));
  expect(screen.getByText('Making sure Marlon gets it...')).toBeOnTheScreen();
  wait(600_000);
  screen.rerender(sheet([true, false]));
  wait(600_000);
  expect(handleSuccess).not.toHaveBeenCalled();

  screen.rerender(sheet([true, true]));
  wait(399);
  expect(handleSuccess).not.toHaveBeenCalled();
  wait(600_000);
  expect(handleSuccess).toHaveBeenCalledTimes(1);
});

test('a sheet that has gone tells nothing, and the next one starts anew', () => {
  render(sheet([true]));
  wait(300);
  screen.rerender(sheet([true], false));
  wait(1000);
  screen.rerender(sheet([false]));
  wait(1000);
  expect(handleSuccess).not.toHaveBeenCalled();

  screen.rerender(sheet([true]));
  wait(1000);
  expect(handleSuccess).toHaveBeenCalledTimes(1);
});
