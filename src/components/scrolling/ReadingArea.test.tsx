/*
 * Checks that ReadingArea becomes a tab stop just when its content, 300 against 200, exceeds its
 * height.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ReadingArea } from './ReadingArea';

test.each([
  ['a text that fits', 200, undefined],
  ['a longer text', 300, 0],
])(
  '%s is a stop for the keyboard only once it is known to need scrolling',
  (_, length, tabIndex) => {
    render(<ReadingArea testID="area" />);
    const area = screen.getByTestId('area');

    // The height still counts as infinite here, so even 300 isn't long yet.
    fireEvent(area, 'contentSizeChange', 320, length);
    expect(area.props.tabIndex).toBeUndefined();

    fireEvent(area, 'layout', { nativeEvent: { layout: { height: 200 } } });
    expect(area.props.tabIndex).toBe(tabIndex);
  },
);
