import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Stack } from './ViewStack';
import * as browser from './ViewStack';

const phone = jest.requireActual<typeof browser>('./ViewStack?phone');

function start({ ViewStack }: typeof browser, onMoved = () => {}) {
  const views = ['home', 'account', 'card'].map(name => ({
    name,
    isSwipedAway: false,
    draw: () => <Text>{name}</Text>,
  }));
  const stacks: Stack[] = [];
  const onReady = (stack: Stack) => {
    stacks.push(stack);
    return () => {};
  };
  render(<ViewStack views={views} onReady={onReady} onMoved={onMoved} />);
  return (move: (stack: Stack) => void) => {
    for (const stack of stacks) act(() => move(stack));
    return stacks.flatMap(stack => stack.routes().map(route => route.name));
  };
}

const twins = [
  ['phone', phone],
  ['browser', browser],
] as const;

test.each(twins)(
  'on the %s every move counts at once, and a name without a view moves nothing',
  (_, twin) => {
    // The phone's stack tells developers of such a name.
    jest.spyOn(console, 'error').mockImplementation();
    const move = start(twin);
    expect(
      move(stack => {
        stack.push('account');
        stack.push('card');
        stack.push('nowhere');
        stack.pop(1);
      }),
    ).toEqual(['home', 'account']);
    expect(move(stack => stack.replace('nowhere'))).toEqual(['home', 'account']);
    expect(move(stack => stack.replace('card'))).toEqual(['home', 'card']);
    expect(move(stack => stack.reset('nowhere'))).toEqual(['home', 'card']);
    expect(move(stack => stack.reset('home'))).toEqual(['home']);
  },
);

test.each(twins)('on the %s a move is told once it can be seen', (_, twin) => {
  const onMoved = jest.fn(() => void screen.getByText('account'));
  const move = start(twin, onMoved);
  expect(onMoved).not.toHaveBeenCalled();
  move(stack => stack.push('account'));
  expect(onMoved).toHaveBeenCalledTimes(1);
});

test('the second of two quick presses does not reach the view that is being covered', () => {
  const move = start(phone);
  const home = screen.getByText('home');
  const isTaken = () => fireEvent(home, 'startShouldSetResponderCapture');
  expect(isTaken()).toBe(false);
  move(stack => stack.push('account'));
  expect(isTaken()).toBe(true);
});
