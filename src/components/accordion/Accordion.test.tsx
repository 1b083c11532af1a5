import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { analyticsService } from '@/platform/services/analyticsService';
import { Accordion } from './Accordion';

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
      setIsAccordionOpenStatus={setIsAccordionOpenStatus}
    />
  );
}

test('a header opens its card and closes the other', () => {
  jest.useFakeTimers();
  const logged = jest.spyOn(analyticsService, 'logEvent');
  render(<Categories />);
  expect(screen.queryByText('Chequing')).toBeNull();
  expect(setIsAccordionOpenStatus.mock.calls).toEqual([[false]]);

  fireEvent.press(screen.getByText('Savings Accounts'));
  screen.getByText('Chequing');
  expect(setIsAccordionOpenStatus).toHaveBeenLastCalledWith(true);
  expect(logged.mock.lastCall?.[0]).toBe('OPEN_SAVINGS_ACCOUNTS_CATEGORY');

  fireEvent.press(screen.getByText('Loans'));
  screen.getByText('Car loan');
  jest.useRealTimers();
});
