import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { Pressable } from './Pressable';

type Press = { readonly on: string; readonly at: number; readonly x?: number };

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

test.each<[string, readonly Press[], readonly string[]]>([
  [
    'that lands on what came up',
    [
      { on: '700', at: 0 },
      { on: 'Send', at: 300 },
    ],
    ['700'],
  ],
  [
    'on the same control',
    [
      { on: '700', at: 0 },
      { on: '700', at: 100 },
    ],
    ['700', '700'],
  ],
  [
    'on what folds',
    [
      { on: 'MORE', at: 0 },
      { on: 'MORE', at: 300 },
    ],
    ['MORE'],
  ],
])('of a double press, the second half %s', (_, presses, counted) => {
  expect(pressAll(presses, finger)).toEqual(counted);
});

test.each<[string, readonly Press[], readonly string[]]>([
  [
    'elsewhere',
    [
      { on: '700', at: 0 },
      { on: 'Send', at: 50, x: 24 },
    ],
    ['700', 'Send'],
  ],
  [
    'later',
    [
      { on: '700', at: 0 },
      { on: 'Send', at: 301 },
    ],
    ['700', 'Send'],
  ],
  [
    'long after the first that counted',
    [
      { on: '700', at: 0 },
      { on: 'Send', at: 250 },
      { on: 'Send', at: 350 },
    ],
    ['700', 'Send'],
  ],
])('a quick press %s is one of its own', (_, presses, counted) => {
  expect(pressAll(presses, finger)).toEqual(counted);
});

test('a browser counts the clicks by itself', () => {
  const clicks = [
    { on: '700', at: 1 },
    { on: 'Send', at: 2 },
    { on: 'Send', at: 1 },
  ];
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
