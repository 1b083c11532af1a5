import { formatSum } from '@/shared/money/money';
import type { NewAccountReceipt } from '@/shared/types/receipts';

type NextSteps = {
  readonly beginning: string;
  /** A sum; stands out. */
  readonly minimum?: string;
  readonly end?: string;
};

/** What the customer has to do or to wait for before a new account can be used. */
export function getNextSteps({
  accountNumber,
  minimumOpeningBalance,
  maxDaysToFundAccount: days,
  currency = '',
}: NewAccountReceipt['newAccountOpening']): NextSteps | undefined {
  if (!accountNumber) {
    return {
      beginning:
        'A ZAV representative will contact you within the next 48 hours in order to complete the account opening process.',
    };
  }

  const end = days ? `. This must be done within ${days} days` : '.';
  if (minimumOpeningBalance) {
    const minimum = formatSum(currency, minimumOpeningBalance).trim();
    return { beginning: 'Fund your new account with a minimum of ', minimum, end };
  }
  return days ? { beginning: 'Fund your new account', end } : undefined;
}
