/** An amount as the bank sends it: a number, or its text without thousands separators. */
export type Amount = number | string | null | undefined;

function readAmount(amount: Amount): number {
  const value = Number(amount);
  return Number.isFinite(value) ? value : 0;
}

const withCommas = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',');

/** Half cents go away from zero: the nudge undoes what binary numbers lose of 1.005. */
const twoDecimals = (value: number) => (value * (1 + Number.EPSILON)).toFixed(2);

/** At most two decimals, rounded as the screen shows it: what every amount sent to the bank has. */
export const roundToCents = (amount: number): number => Number(twoDecimals(amount));

/** Adds in whole cents, as binary fractions drift: 0.1 and 0.2 are 0.3. What is no amount adds nothing. */
export function sumMoney(amounts: readonly Amount[]): number {
  const centsOf = (amount: Amount) => Math.round(roundToCents(readAmount(amount)) * 100);
  return amounts.map(centsOf).reduce((total, cents) => total + cents, 0) / 100;
}

/** Thousands separators and two decimals; without its sign unless asked. Nothing gives "0.00". */
export function formatMoney(amount: Amount, keepSign = false): string {
  const value = readAmount(amount);
  const money = twoDecimals(Math.abs(value)).replace(/^\d+/, withCommas);
  return keepSign && value < 0 && money !== '0.00' ? `-${money}` : money;
}

/** Stands for a figure that the bank hasn't told, which is no zero. */
export const unknownFigure = '–';

export const isKnown = <Figure extends Amount>(amount: Figure): amount is NonNullable<Figure> =>
  amount != null && amount !== '' && Number.isFinite(Number(amount));

/** As `formatMoney`, for a sum that the bank may have left out. */
export const formatKnownMoney = (amount: Amount, keepSign = false): string =>
  isKnown(amount) ? formatMoney(amount, keepSign) : unknownFigure;

/** "JMD 1,200.00" */
export const formatSum = (currency: string, amount: Amount) =>
  `${currency} ${formatKnownMoney(amount)}`;

/** "JMD -1,200.00": what an account holds may be less than nothing. */
export const formatBalance = (currency: string, amount: Amount) =>
  `${currency} ${formatKnownMoney(amount, true)}`;

/** No line breaks between a currency and its figure. */
export const unbroken = (sum: string) => sum.replace(' ', '\u00a0');

export function formatMoneyWithSign(amount: Amount): string {
  const money = formatMoney(amount, true);
  return money.startsWith('-') ? `-$${money.slice(1)}` : `$${money}`;
}

const largeUnits = [
  { size: 1e12, letter: 'T' },
  { size: 1e9, letter: 'B' },
  { size: 1e6, letter: 'M' },
  { size: 1e3, letter: 'K' },
];

/** A large number in short: 150000 as 150.00K. */
export function formatLargeNumber(value: number): string {
  const size = Math.abs(value);
  // 999,999 would round to 1000.00K, so it already counts as a million.
  const unit = largeUnits.find(({ size: from }) => size >= Math.max(1000, from * 0.999995));
  return unit ? `${twoDecimals(value / unit.size)}${unit.letter}` : twoDecimals(value);
}

/** The number's own digits with thousands separators, neither rounded nor padded. */
export const numberWithCommas = <Value extends Amount>(value: Value): Value | string =>
  value ? String(value).replace(/\d+/, withCommas) : value;

/** Cuts after so many decimals, without rounding. */
export function toFixed(amount: Amount, decimals = 0): string {
  const kept = decimals > 0 ? `^-?\\d+(\\.\\d{0,${decimals}})?` : '^-?\\d+';
  return new RegExp(kept).exec(String(amount ?? ''))?.[0] ?? '0';
}

/** The number that a typed amount begins with, commas ignored; null for nothing typed. */
export function convertStringToFloat(text: unknown): number | null {
  return typeof text === 'string' && text ? Number.parseFloat(text.replace(/,/g, '')) : null;
}
