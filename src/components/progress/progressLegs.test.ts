import { getProgressLegs } from './progressLegs';

const round = (value: number) => Math.round(value * 1000) / 1000;

test.each([
  ['one request', [15], 0, [0, 0.867, 0.93]],
  [
    'the first of two, which doesn’t reach into the share of the second',
    [10, 15],
    0,
    [0, 0.32, 0.4],
  ],
  ['the second of two', [10, 15], 1, [0.4, 0.92, 0.93]],
  ['one that takes long slows down above the waiting point', [60], 0, [0, 0.967, 0.967]],
  ['one that is over at once', [1], 0, [0, 0, 0.93]],
  ['everything done', [10, 15], 2, [1]],
])('%s', (_, seconds, succeeded, stops) => {
  expect(getProgressLegs(seconds, succeeded).map(leg => round(leg.toValue))).toEqual(stops);
});

test('the bar keeps its pace until shortly before the expected end, then creeps', () => {
  const [, steady, slow] = getProgressLegs([15], 0);
  expect(steady?.duration).toBe(13_000);
  expect(slow?.duration).toBeCloseTo(19_000);
});
