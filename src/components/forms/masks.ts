import { formatMoney } from '@/shared/money/money';

const largestAmount = 12;

/** An amount typed from the cents up: 5, 57 and 578 give 0.05, 0.57 and 5.78. */
export function moneyMask(typed: string): string | undefined {
  const digits = typed.replace(/\D/g, '').replace(/^0+/, '');
  if (!digits) return '';
  return digits.length > largestAmount ? undefined : formatMoney(Number(digits) / 100);
}
