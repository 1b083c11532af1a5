import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { Pressable } from './Pressable';

type Press = { readonly on: string; readonly at: number; readonly x?: number | undefined };

const finger = ({ at, x = 0 }: Press) => ({ timestamp: at, pageX: x, pageY: 0 });
const mouse = ({ at }: Press) => ({ detail: at });

let day = 0;

/** What counts of two presses, on two controls and on one that folds. */
function pressAll(presses: readonly Press[], tell: typeof finger | typeof mouse) {
  const counted: string[] = [];
  render(
    <View>
      {['700', 'Send', 'MORE'].map(name => (
        <Pressable key={name} once={name === 'MORE'} onPress={() => counted.push(name)}>
          <Text>{name}</Text>
        </Pressable>
      ))}
    </View>,
  );
  // No test's first press follows another test's last one.
  day += 10_000;
  for (const press of presses) {
    const at = tell === finger ? day + press.at : press.at;
    fireEvent.press(screen.getByText(press.on), { nativeEvent: tell({ ...press, at }) });
  }
  return counted;
}

const press = (on: string, at: number, x?: number): Press => ({ on, at, x });

test.each<[string, readonly Press[], readonly string[]]>([
  ['that lands on what came up', [press('700', 0), press('Send', 300)], ['700']],
  ['on the same control', [press('700', 0), press('700', 100)], ['700', '700']],
  ['on what folds', [press('MORE', 0), press('MORE', 300)], ['MORE']],
])('of a double press, the second half %s', (_, presses, counted) => {
  expect(pressAll(presses, finger)).toEqual(counted);
});

test.each<[string, readonly Press[]]>([
  ['elsewhere', [press('700', 0), press('Send', 50, 24)]],
  ['later', [press('700', 0), press('Send', 301)]],
  ['long after the first that counted', [press('700', 0), press('Send', 250), press('Send', 350)]],
])('a quick press %s is one of its own', (_, presses) => {
  expect(pressAll(presses, finger)).toEqual(['700', 'Send']);
});

test('a browser counts the clicks by itself', () => {
  const clicks = [press('700', 1), press('Send', 2), press('Send', 1)];
  expect(pressAll(clicks, mouse)).toEqual(['700', 'Send']);
});

test('what moves money waits until it has stood still for a second, and anew after an early press', () => {
  jest.useFakeTimers();
  const send = jest.fn();
  render(
    <Pressable deliberate role="button" onPress={send}>
      <Text>Send</Text>
    </Pressable>,
  );
  const pressAfter = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    const button = screen.getByRole('button');
    // A phone tells a disabled view of its touches too.
    act(() => button.props.onTouchStart?.());
    fireEvent.press(button);
    return send.mock.calls.length;
  };
  expect([700, 700, 999, 1000].map(pressAfter)).toEqual([0, 0, 0, 1]);
  jest.useRealTimers();
});
