/*
 * Checks that a second move isn't lost when it starts just as the first one arrives.
 */
import { act, renderHook } from '@testing-library/react-native';
import { openingTime } from '../accordion/openingTime';
import { useScrollAlong } from './useScrollAlong';

jest.useFakeTimers();

test('a page that comes to rest at one card still goes on to the next', () => {
  const scrollTo = jest.fn();
  const place = () => scrollTo.mock.lastCall?.[0].y;
  const page = { current: { scrollTo } };
  const { result: scrollAlong } = renderHook(() => useScrollAlong(page, { current: 0 }));

  act(() => scrollAlong.current(100));
  // Stops at the first moment that shows 100, when the closing move of the sequence may still be
  // pending.
  while (place() !== 100) act(() => jest.advanceTimersByTime(1));
  act(() => scrollAlong.current(300));
  act(() => jest.advanceTimersByTime(2 * openingTime));
  expect(place()).toBe(300);
});
