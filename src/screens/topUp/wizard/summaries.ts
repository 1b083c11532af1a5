import { homeCurrency } from '@/shared/money/currencies';
import { convertCurrency } from '@/shared/money/exchange';
import { formatMoney, numberWithCommas, toFixed } from '@/shared/money/money';
import { isCard } from '@/shared/products/accounts';
import { getCardDetails } from '@/shared/products/cards';
import {
  getMobileNumberFromBillPayeeAccount,
  serviceProviderOf,
} from '@/shared/products/topUpRecipients';
import { truncateString } from '@/shared/texts/masks';
import { htmlCharCodeToString, toTitleCase } from '@/shared/texts/strings';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee, CreditOption } from '@/shared/types/payments';
import type { FxRate } from '@/shared/types/tools';

/** With cents only where the credit has them. */
export const formatCredit = ({ listId }: CreditOption) =>
  listId.includes('.') ? formatMoney(listId) : numberWithCommas(listId);

/** As sentences name it: in whole dollars. */
export const formatWholeCredit = ({ listId }: CreditOption) =>
  `$${numberWithCommas(toFixed(listId))}`;

// A line never breaks between a currency and its figure.
const formatSum = (currency: string, amount: string | number) =>
  `${currency}\u00a0${formatMoney(amount, true)}`;

export function summarizeSource(source: Account): string {
  if (isCard(source)) {
    const { productName } = getCardDetails(source.cardType, source.productName);
    const name = toTitleCase(`${source.cardType} ${productName}`);
    return `${name} | ${formatSum(source.currency, source.availableBalance)}`;
  }
  const name = [source.alias, truncateString(source.accountNumber)].filter(Boolean).join(' - ');
  return `${name} | ${formatSum(source.currency, source.accountBalance)}`;
}

export function summarizeRecipient(recipient: BillPayee): string {
  const name = toTitleCase(htmlCharCodeToString(recipient.payeeNickname));
  const shortName = name.length > 10 ? `${name.slice(0, 9)}...` : name;
  const phone = getMobileNumberFromBillPayeeAccount(recipient) ?? '';
  return `${shortName} | ${phone} (${serviceProviderOf(recipient)})`;
}

/** The cost is in the paying account's currency where its rate is known, else in Jamaican dollars. */
export function summarizeCredit(
  credit: CreditOption,
  rates: readonly FxRate[],
  currency = homeCurrency,
) {
  const converted =
    currency === homeCurrency
      ? undefined
      : convertCurrency(credit.maxAmount, currency, 'buy', rates);
  const cost =
    converted === undefined
      ? formatSum(homeCurrency, credit.maxAmount)
      : formatSum(currency, converted);
  return `$${formatCredit(credit)} | With GCT = ${cost}`;
}
