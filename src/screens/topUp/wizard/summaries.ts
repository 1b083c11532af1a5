/*
 * Builds the single line that stands for a choice already made: paying account, recipient or
 * credit. Each summarizer is a pure function joining a name and a detail with " | ". Sums go
 * through one helper, so that accounts and credits show money alike.
 */
import { homeCurrency } from '@/shared/money/currencies';
import { fromHomeCurrency } from '@/shared/money/exchange';
import {
  type Amount,
  formatBalance,
  formatMoney,
  numberWithCommas,
  toFixed,
  unbroken,
} from '@/shared/money/money';
import { isCard } from '@/shared/products/accounts';
import { getCardDetails } from '@/shared/products/cards';
import {
  getMobileNumberFromBillPayeeAccount,
  serviceProviderOf,
} from '@/shared/products/topUpRecipients';
import { truncateString } from '@/shared/texts/masks';
import { shorten, toTitleCase } from '@/shared/texts/strings';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee, CreditOption } from '@/shared/types/payments';
import type { FxRate } from '@/shared/types/tools';

/** With cents only where the credit has them. */
export const formatCredit = ({ listId }: CreditOption) =>
  listId.includes('.') ? formatMoney(listId) : numberWithCommas(listId);

/** As sentences name it: in whole dollars. */
export const formatWholeCredit = ({ listId }: CreditOption) =>
  `$${numberWithCommas(toFixed(listId))}`;

/**
 * `unbroken` puts non-breaking spaces into the text, so a comparison with plain spaces has to
 * replace them first.
 */
const wholeSum = (currency: string, amount: Amount) => unbroken(formatBalance(currency, amount));

export function summarizeSource(source: Account): string {
  // A card shows its available balance, any other account its account balance.
  if (isCard(source)) {
    const { productName } = getCardDetails(source.cardType, source.productName);
    const name = toTitleCase(`${source.cardType} ${productName}`);
    return `${name} | ${wholeSum(source.currency, source.availableBalance)}`;
  }
  // Without an alias the filter leaves the masked number alone, with no stray " - " before it.
  const name = [source.alias, truncateString(source.accountNumber)].filter(Boolean).join(' - ');
  return `${name} | ${wholeSum(source.currency, source.accountBalance)}`;
}

export function summarizeRecipient(recipient: BillPayee): string {
  const name = toTitleCase(recipient.payeeNickname);
  // Up to 10 characters stay whole. With 11, "Aunt Paulas" becomes its first 9 and dots: "Aunt
  // Paul...".
  const shortName = shorten(name, 10, 9);
  const phone = getMobileNumberFromBillPayeeAccount(recipient) ?? '';
  return `${shortName} | ${phone} (${serviceProviderOf(recipient)})`;
}

/** The cost is in the paying account's currency where its rate is known, else in Jamaican dollars. */
export function summarizeCredit(
  credit: CreditOption,
  rates: readonly FxRate[],
  currency = homeCurrency,
) {
  // The result is undefined where the currency has no rate, as for GBP when only USD rates are
  // held. Testing for undefined, not for a falsy value, keeps a converted 0 in its own currency.
  const converted = fromHomeCurrency(credit.maxAmount, currency, rates);
  const cost =
    converted === undefined
      ? wholeSum(homeCurrency, credit.maxAmount)
      : wholeSum(currency, converted);
  return `$${formatCredit(credit)} | With GCT = ${cost}`;
}
