/*
 * Checks when LongPage offers its round button and when it scrolls by itself. Events are fired at
 * the texts inside and climb to the nearest handler: from 'Form' to the scroll view, from 'Submit'
 * to the footer's own View. The heights are picked around the limit that ScrollAwareScrollView
 * computes, so a change of that limit can turn these results.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { isKeyboardWanted } from '@/platform/keyboard/keyboard';
import { useKeyboardHeight } from '../useKeyboardHeight';
import { LongPage } from './LongPage';

jest.mock('@/platform/keyboard/keyboard', () => ({ isKeyboardWanted: jest.fn() }));
jest.mock('../useKeyboardHeight', () => ({ useKeyboardHeight: jest.fn(() => 0) }));

const area = (height: number) => ({ nativeEvent: { layout: { height } } });

test('the round button shows just while more lies below and nobody types', () => {
  render(
    <LongPage>
      <Text>Form</Text>
    </LongPage>,
  );
  // Fires one event and tells whether the button is there afterwards. The steps build on one
  // another, as the page keeps its earlier measures.
  const isOfferedAfter = (event: string, ...details: unknown[]) => {
    fireEvent(screen.getByText('Form'), event, ...details);
    return screen.queryByLabelText('Scroll to the end') !== null;
  };

  // The content's height alone decides nothing: until the area is measured too, no answer is
  // given.
  expect(isOfferedAfter('contentSizeChange', 360, 600)).toBe(false);
  expect(isOfferedAfter('layout', area(600))).toBe(false);
  expect(isOfferedAfter('layout', area(300))).toBe(true);
  // Now 300 + 290 leaves 10 of the 600 below, which counts as the end. With 700 of content, 110
  // are left and the button returns.
  expect(isOfferedAfter('scroll', { nativeEvent: { contentOffset: { y: 290 } } })).toBe(false);
  expect(isOfferedAfter('contentSizeChange', 360, 700)).toBe(true);

  // The measures still say that more lies below, so it is the keyboard's height alone that hides
  // the button in this render.
  jest.mocked(useKeyboardHeight).mockReturnValueOnce(300);
  screen.rerender(<LongPage />);
  expect(screen.queryByLabelText('Scroll to the end')).toBeNull();
});

test('the round button gives way to a footer that has come into view', () => {
  render(
    <LongPage footer={<Text>Submit</Text>}>
      <Text>Form</Text>
    </LongPage>,
  );
  const form = screen.getByText('Form');
  fireEvent(form, 'layout', area(600));
  // 45 lie below the area of 600, enough for the button while the footer's height is unknown. Half
  // of a footer of 100 is 50, and 650 is past 645.
  fireEvent(form, 'contentSizeChange', 360, 645);
  expect(screen.queryByLabelText('Scroll to the end')).not.toBeNull();
  fireEvent(screen.getByText('Submit'), 'layout', area(100));
  expect(screen.queryByLabelText('Scroll to the end')).toBeNull();
});

// The last column holds the calls of `scrollTo` that are expected.
test.each([
  ['goes up with the foot when a message takes room from it', false, [[{ y: 100 }]]],
  ['gives way to the field when a keyboard does', true, []],
])('the end that was reached %s', (_, isTyping, moves) => {
  jest.mocked(isKeyboardWanted).mockReturnValue(isTyping);
  render(
    <LongPage>
      <Text>Form</Text>
    </LongPage>,
  );
  const form = screen.getByText('Form');
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  fireEvent(form, 'layout', area(600));
  fireEvent(form, 'contentSizeChange', 360, 600);
  // The area loses 100 while the page is at 0, hence the move to 100. Growing back to 600 is no
  // loss and moves nothing.
  fireEvent(form, 'layout', area(500));
  fireEvent(form, 'layout', area(600));
  expect(scrollTo.mock.calls).toEqual(moves);
});
