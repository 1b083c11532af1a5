/*
 * Checks when `Button` lets a press through: not while an earlier press awaits its promise, and
 * not while it is disabled or loading.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { Button } from './Button';

test('a button that sends something waits for the answer before it sends again', async () => {
  // Holds the promise's `resolve` once `send` has run, so the test decides when the answer comes.
  let answer = () => {};
  const send = jest.fn(
    () =>
      new Promise<void>(resolve => {
        answer = resolve;
      }),
  );
  render(<Button text="Send" onPress={send} />);
  const button = screen.getByRole('button', { name: 'Send Button' });

  fireEvent.press(button);
  fireEvent.press(button);
  expect(send).toHaveBeenCalledTimes(1);

  // The asynchronous `act` lets the promise's follow-up work finish before the third press;
  // without it that press could still be ignored.
  await act(async () => answer());
  fireEvent.press(button);
  expect(send).toHaveBeenCalledTimes(2);
});

test.each([{ disabled: true }, { isLoading: true }])('presses do nothing with %p', state => {
  const onPress = jest.fn();
  render(<Button text="Save" onPress={onPress} {...state} />);
  fireEvent.press(screen.getByText('SAVE'));
  expect(onPress).not.toHaveBeenCalled();
});
