/*
 * Drives `Pager` through a small owner, `Slides`, that keeps the index and prints it for the tests
 * to read.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { Pager } from './Pager';

/**
 * Pages are 100 wide, so page 2 rests at offset 200. The props come last and can replace any
 * default.
 */
function Slides(props: Partial<ComponentProps<typeof Pager>>) {
  const [index, setIndex] = useState(0);
  return (
    <>
      <Pager pageName="Slide" width={100} index={index} onIndexChange={setIndex} {...props}>
        <Text>First</Text>
        <Text>Second</Text>
        <Text>Third</Text>
      </Pager>
      <Text testID="index">{index}</Text>
    </>
  );
}

const shown = () => screen.getByTestId('index').props.children;
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
/**
 * Fired on a text inside, the event climbs to the scroll view's handler.
 */
const scrollTo = (x: number) =>
  fireEvent.scroll(screen.getByText('First'), { nativeEvent: { contentOffset: { x } } });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('it turns by itself up to the last page', () => {
  render(<Slides turnsEvery={3000} />);
  const seen = [1, 2, 3].map(() => {
    wait(3000);
    return shown();
  });
  // On page 2, the last of three, no further timer is set.
  expect(seen).toEqual([1, 2, 2]);
});

test('a touch ends the turning', () => {
  render(<Slides turnsEvery={3000} />);
  fireEvent(screen.getByText('First'), 'touchStart');
  wait(3000);
  expect(shown()).toBe(0);
});

test('a page that is passed on the way to a dot is not chosen, one that is swiped to is', () => {
  render(<Slides />);
  fireEvent.press(screen.getByRole('tab', { name: 'Slide 3 of 3' }));
  scrollTo(100);
  expect(shown()).toBe(2);
  scrollTo(200);
  scrollTo(140);
  // Offset 140 lies nearer to page 1, at 100, than to page 2, at 200.
  expect(shown()).toBe(1);
});
