type Frequency = {
  /** As an order names it. */
  readonly key: string;
  readonly text: string;
  /** As a listed series names it. */
  readonly code: string;
  /** From one payment to the next. */
  readonly step: readonly [count: number, unit: 'days' | 'months'];
  /** The most days that a step can have. */
  readonly days: number;
};

export const frequencies: readonly Frequency[] = [
  { key: 'daily', text: 'Daily', code: 'D', step: [1, 'days'], days: 1 },
  { key: 'weekly', text: 'Weekly', code: 'W', step: [7, 'days'], days: 7 },
  { key: 'monthly', text: 'Monthly', code: 'M', step: [1, 'months'], days: 31 },
  { key: 'quarterly', text: 'Quarterly', code: 'Q', step: [3, 'months'], days: 92 },
  { key: 'halfYearly', text: 'Half Yearly', code: 'HY', step: [6, 'months'], days: 184 },
  { key: 'yearly', text: 'Yearly', code: 'Y', step: [12, 'months'], days: 366 },
];

export const frequencyCalled = (text: string) => frequencies.find(one => one.text === text);

export const frequencyCoded = (code: string) => frequencies.find(one => one.code === code);
