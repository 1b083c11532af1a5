export const keypadRows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['.', '0', 'backspace'],
] as const;

export type KeypadKey = (typeof keypadRows)[number][number];

/** What is typed after one more key: no separators, no leading zero, at most two decimals. */
export function typeAmount(typed: string, key: KeypadKey): string {
  if (key === 'backspace') return typed.slice(0, -1) || '0';
  const next = typed === '0' && key !== '.' ? key : typed + key;
  return /^\d+(\.\d{0,2})?$/.test(next) ? next : typed;
}

/** With more, a number loses its cents: another amount would be shown and sent than was typed. */
const mostWholeDigits = 13;

export function amountProblem(typed: string): 'noAmount' | 'tooLarge' | undefined {
  if (Number(typed) === 0) return 'noAmount';
  return Number(typed) >= 10 ** mostWholeDigits ? 'tooLarge' : undefined;
}
