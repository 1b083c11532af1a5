import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { openLayers, topLayers } from '../overlays/layers';
import { followFinger } from './finger';
import { Pressable } from './Pressable';

jest.useFakeTimers();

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

test.each<[string, readonly number[], readonly number[]]>([
  ['after a second', [1000], [1000]],
  ['at the second touch of whoever sets out early', [800, 1500], [1500]],
  ['at the third touch of whoever knows the way by heart', [300, 1100, 1900], [1900]],
  ['for a finger that goes on at its own pace', [500, 970, 1450], [1450]],
  [
    'not for the finger that was there before, however long it goes on',
    [-100, 700, 1600, 2500],
    [],
  ],
  ['once that finger has rested', [-100, 700, 1701], [1701]],
])('what moves money can be pressed %s', (_, touches, counted) => {
  const appeared = performance.now() + 5000;
  const now = () => performance.now() - appeared;
  function touchAt(moment: number) {
    act(() => jest.advanceTimersByTime(moment - now()));
    act(() => void followFinger({ nativeEvent: { pageX: 0, pageY: 0 } }));
  }
  const before = touches.filter(moment => moment < 0);
  before.forEach(touchAt);
  act(() => jest.advanceTimersByTime(-now()));

  const sent: number[] = [];
  render(
    <Pressable deliberate role="button" onPress={() => sent.push(now())}>
      <Text>Send</Text>
    </Pressable>,
  );
  for (const moment of touches.slice(before.length)) {
    touchAt(moment);
    fireEvent.press(screen.getByRole('button'));
  }
  expect(sent).toEqual(counted);
});

test('what moves money waits anew once what lay above it has gone', () => {
  render(
    <Pressable deliberate role="button">
      <Text>Send</Text>
    </Pressable>,
  );
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  wait(1000);
  expect(screen.getByRole('button')).toBeEnabled();
  act(() => topLayers.change(1));
  wait(1000);
  act(() => topLayers.change(0));
  wait(999);
  expect(screen.getByRole('button')).toBeDisabled();
  wait(1);
  expect(screen.getByRole('button')).toBeEnabled();
});

test('what moves money has come up as soon as the sheet above it begins to sink', () => {
  const sheet = { id: 'sheet', draw: () => null };
  act(() => openLayers.show({ ...sheet, isClosing: false }));
  render(
    <Pressable deliberate role="button">
      <Text>Send</Text>
    </Pressable>,
  );
  act(() => openLayers.show({ ...sheet, isClosing: true }));
  act(() => jest.advanceTimersByTime(250));
  act(() => openLayers.hide(sheet.id));
  act(() => jest.advanceTimersByTime(750));
  expect(screen.getByRole('button')).toBeEnabled();
});
