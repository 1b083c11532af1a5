/*
 * Draws the field with a hint, then twice with the same error, and checks that the platform's
 * announcement was asked for once.
 */
import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { FormField } from './FormField';

jest.mock('@/platform/platformOS', () => ({ platformOS: 'ios' }));

test("an iPhone's screen reader is told a field's problem once, and not its hint", () => {
  const { rerender } = render(<FormField component={null} secondaryLabel="Nine digits" />);
  rerender(<FormField component={null} secondaryLabel="Too short" hasError />);
  rerender(<FormField component={null} secondaryLabel="Too short" hasError />);

  // Just the words of each call are compared; the second argument plays no part.
  const spoken = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls;
  expect(spoken.map(([words]) => words)).toEqual(['Too short']);
});
