import { addMarkedDate, boundsOf, marksOf } from './calendarDays';

const today = '2024-03-25';
const range = { startingDay: '2024-03-01', endingDay: '2024-03-20' };

test.each([
  ['without bounds', {}, undefined, today],
  ['"From" in a range', { ...range, placeholder: 'From' }, undefined, '2024-03-20'],
  ['"To" in a range', { ...range, placeholder: 'To' }, '2024-03-01', today],
  ['any other in a range', range, '2024-03-01', '2024-03-20'],
  [
    'with bounds of its own',
    { ...range, minDate: today, maxDate: '2044-01-01' },
    today,
    '2044-01-01',
  ],
  ['with unreadable bounds', { startingDay: 'soon', maxDate: '' }, undefined, today],
])('a picker %s', (_, given, minDate, maxDate) =>
  expect(boundsOf(given, today)).toEqual({ minDate, maxDate }),
);

test('today and both ends of the range are marked', () => {
  expect(marksOf(range, today)).toMatchObject({
    [today]: { marked: true },
    '2024-03-01': { selected: true, startingDay: true, endingDay: false },
    '2024-03-20': { selected: true, startingDay: false, endingDay: true },
  });
});

test('a new start replaces the earlier one and keeps the end', () => {
  const marks = addMarkedDate('2024-03-05', marksOf(range, today), { isStartingDay: true });
  expect(Object.keys(marks).sort()).toEqual(['2024-03-05', '2024-03-20', today]);
});
