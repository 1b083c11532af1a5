/*
 * Tests the accordion by what a user sees: which body is drawn, how a pressed title is coloured,
 * and which steps show a number. `Categories` plays the owner, as `Accordion` doesn't keep the
 * open index itself. Timers are faked, so timed changes wait until a test moves the clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { analyticsService } from '@/platform/services/analyticsService';
import { color, text } from '@/shared/theme/theme';
import { Accordion } from './Accordion';
import { logCategoryPress } from './logCategoryPress';

jest.useFakeTimers();

const items = [
  { title: 'Savings Accounts', body: <Text>Chequing</Text> },
  { title: 'Loans', body: <Text>Car loan</Text> },
];
const setIsAccordionOpenStatus = jest.fn();

function Categories() {
  const [opened, setOpened] = useState(-1);
  return (
    <Accordion
      accordionItems={items}
      openedCategoryIndex={opened}
      setOpenedCategoryIndex={setOpened}
      onHeaderPress={logCategoryPress}
      setIsAccordionOpenStatus={setIsAccordionOpenStatus}
    />
  );
}

test('a header opens its card and closes the other', () => {
  const logged = jest.spyOn(analyticsService, 'logEvent');
  render(<Categories />);
  expect(screen.queryByText('Chequing')).toBeNull();
  // The effect reports once on mount, and index -1 gives `false`.
  expect(setIsAccordionOpenStatus.mock.calls).toEqual([[false]]);

  fireEvent.press(screen.getByText('Savings Accounts'));
  screen.getByText('Chequing');
  expect(setIsAccordionOpenStatus).toHaveBeenLastCalledWith(true);
  expect(logged.mock.lastCall?.[0]).toBe('OPEN_SAVINGS_ACCOUNTS_CATEGORY');

  // The single index goes from 0 to 1, so the first card closes without being pressed.
  fireEvent.press(screen.getByText('Loans'));
  screen.getByText('Car loan');
  expect(screen.queryByText('Chequing')).toBeNull();
});

test('a pressed title stays dark until the ground behind it is', () => {
  render(<Categories />);
  const title = screen.getByText('Loans');
  fireEvent.press(title);
  expect(title).toHaveStyle({ color: text.body.primary.dark.color });
  // Inside `act`, so that the updates set off by these 200 ms are applied before the next check.
  act(() => jest.advanceTimersByTime(200));
  expect(title).toHaveStyle({ color: color.light });
});

test('a step shows its number, unless it is completed and closed', () => {
  // In order: completed and closed, completed but open, not completed. Only the last two keep
  // their number.
  const steps = [true, true, false].map(isStepCompleted => ({
    title: 'Step',
    body: null,
    isStepCompleted,
  }));
  render(
    <Accordion
      showStepIcon
      accordionItems={steps}
      openedCategoryIndex={1}
      setOpenedCategoryIndex={() => {}}
    />,
  );
  // Matches a lone digit, which passes over the titles; the numbers are `index + 1`.
  expect(screen.getAllByText(/^\d$/).map(number => number.props.children)).toEqual([2, 3]);
});
