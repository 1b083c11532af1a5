type Leg = {
  /** From 0 to 1, the full bar. */
  readonly toValue: number;
  /** Milliseconds. */
  readonly duration: number;
};

const slowDownBefore = 2;
const slowPace = 0.05;
const waitingPoint = 0.93;

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/**
 * How the bar runs on once so many requests have succeeded. It takes the seconds that the next one is
 * expected to need, slows down shortly before its end, and never reaches it without an answer.
 */
export function getProgressLegs(seconds: readonly number[], succeeded: number): readonly Leg[] {
  const total = sum(seconds);
  const start = sum(seconds.slice(0, succeeded)) / total;
  const jump = { toValue: start, duration: 100 };
  const expected = seconds[succeeded];
  if (expected === undefined) return [jump];

  const steady = Math.max(0, expected - slowDownBefore);
  const slowPoint = start + steady / total;
  const end = Math.max(slowPoint, Math.min(start + expected / total, waitingPoint));
  return [
    jump,
    { toValue: slowPoint, duration: steady * 1000 },
    { toValue: end, duration: ((end - slowPoint) * total * 1000) / slowPace },
  ];
}
