import { fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../overlays/OverlayHost';
import { DatePicker } from './DatePicker';

beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 2, 25, 10) }));
afterEach(() => void jest.useRealTimers());

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

test('a day up to today is chosen from its month', () => {
  const choose = jest.fn();
  render(
    <OverlayHost>
      <DatePicker labelText="Start Date" handleSelectedDate={choose} />
    </OverlayHost>,
  );
  press('Start Date, Select');
  press('Tuesday, March 26, 2024');
  press('Next month');
  expect(choose).not.toHaveBeenCalled();
  screen.getByText('March 2024');

  press('Previous month');
  press('Thursday, February 29, 2024');
  screen.getByLabelText('Start Date, Feb 29, 2024');
  expect(choose.mock.lastCall?.[0].timestamp).toBe(new Date(2024, 1, 29).getTime());
  expect(screen.queryByText('February 2024')).toBeNull();
});
