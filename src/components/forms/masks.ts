import { formatMoney } from '@/shared/money/money';
import { digitsOf } from '@/shared/texts/strings';

type NumberField = { readonly maxLength?: number; readonly isPhoneNumber?: boolean };

/**
 * The digits of a number, however it was typed or pasted. One that is too long is refused and never cut:
 * what is left would be another number.
 */
export function numberMask(
  typed: string,
  { maxLength = Number.POSITIVE_INFINITY, isPhoneNumber = false }: NumberField,
): string | undefined {
  // A change to a number of which the bank shows only a part leaves no number at all.
  if (typed.includes('*')) return '';
  const digits = digitsOf(typed);
  const number = isPhoneNumber ? digits.replace(/^1(?=\d{10}$)/, '') : digits;
  return number.length > maxLength ? undefined : number;
}

const largestAmount = 12;

/** An amount typed from the cents up: 5, 57 and 578 give 0.05, 0.57 and 5.78. */
export function moneyMask(typed: string): string | undefined {
  const digits = digitsOf(typed).replace(/^0+/, '');
  if (!digits) return '';
  return digits.length > largestAmount ? undefined : formatMoney(Number(digits) / 100);
}
