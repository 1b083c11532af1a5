/*
 * Drives `LongPage` with the size and scroll events a device would send, and checks after each
 * whether the button to the end is there.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LongPage } from './LongPage';

test('the round button shows just while more lies below', () => {
  render(
    <LongPage>
      <Text>Form</Text>
    </LongPage>,
  );
  const isOfferedAfter = (event: string, ...details: unknown[]) => {
    // `fireEvent` climbs from the text to the nearest ancestor that handles the event.
    fireEvent(screen.getByText('Form'), event, ...details);
    return screen.queryByLabelText('Scroll to the end') !== null;
  };
  const area = (height: number) => ({ nativeEvent: { layout: { height } } });

  expect(isOfferedAfter('contentSizeChange', 360, 600)).toBe(false);
  expect(isOfferedAfter('layout', area(600))).toBe(false);
  // The keyboard takes half of the room.
  expect(isOfferedAfter('layout', area(300))).toBe(true);
  // 300 of room and 290 scrolled leave 10 of 600 below, which counts as the end.
  expect(isOfferedAfter('scroll', { nativeEvent: { contentOffset: { y: 290 } } })).toBe(false);
  expect(isOfferedAfter('contentSizeChange', 360, 700)).toBe(true);
});
