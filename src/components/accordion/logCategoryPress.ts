import { logEvent } from '@/shared/analytics/analytics';
import { splitWords } from '@/shared/texts/strings';

/** The `onHeaderPress` of an accordion of categories: "Savings Accounts" as OPEN_SAVINGS_ACCOUNTS_CATEGORY. */
export function logCategoryPress(title: string) {
  logEvent(`OPEN_${splitWords(title).join('_').toUpperCase()}_CATEGORY`);
}
