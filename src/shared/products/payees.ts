import { compareTexts, sortStringArray } from '../lists';
import { truncateString } from '../texts/masks';
import type { Account, CreditCardAccount } from '../types/accounts';
import type { BillPayee, BillPayeeChanges, Merchant } from '../types/payments';
import { isCard } from './accounts';

export const allCategories = 'All Categories';

/** The categories of a merchant catalogue, with "All Categories" among them. */
export const filterCategories = (merchants: readonly Pick<Merchant, 'categoryName'>[]): string[] =>
  [...new Set([allCategories, ...merchants.map(merchant => merchant.categoryName)])].sort(
    compareTexts,
  );

/** The payee through which a credit card's bill is paid: the last one that names the card, or null. */
export const findCreditCardInPayeeList = (
  payees: readonly BillPayee[],
  card: Pick<CreditCardAccount, 'cardNumber'>,
): BillPayee | null =>
  payees
    .filter(payee =>
      payee.merchantFieldMappings?.some(
        field =>
          field.merchantFieldId === 'CCCT_CARD_NO_MFM' &&
          field.merchantFieldValue === card.cardNumber,
      ),
    )
    .at(-1) ?? null;

/** What tells payees apart: those of credit cards may share one id. */
export const payeeKey = ({ payeeId, payeeNickname }: BillPayee) => `${payeeId} ${payeeNickname}`;

/** The end of a payee's number, where others of these have the same nickname. */
export function numberAmong(payees: readonly BillPayee[], payee: BillPayee): string | undefined {
  const namesakes = payees.filter(({ payeeNickname }) => payeeNickname === payee.payeeNickname);
  const number = payee.merchantFieldMappings[0]?.merchantFieldValue;
  return namesakes.length > 1 ? truncateString(number) : undefined;
}

/** The nickname by which the customer can tell a payee from the others. */
export function nameAmong(payees: readonly BillPayee[], payee: BillPayee): string {
  const number = numberAmong(payees, payee);
  return number ? `${payee.payeeNickname} (${number})` : payee.payeeNickname;
}

/** The payees with what the bank has just taken for one of them. */
export const afterChange = (payees: readonly BillPayee[], changes: BillPayeeChanges) =>
  payees.map(payee => {
    if (payee.payeeId !== changes.payeeId) return payee;
    const merchantFieldMappings = payee.merchantFieldMappings?.map(stored => ({
      ...stored,
      merchantFieldValue:
        getValueFromBillPayeeAccount(changes, stored.merchantFieldId) ?? stored.merchantFieldValue,
    }));
    return { ...payee, merchantFieldMappings };
  });

/** What a payee keeps in one of its merchant's fields; of two entries, the first counts. */
export const getValueFromBillPayeeAccount = (
  payee: Pick<BillPayee | BillPayeeChanges, 'merchantFieldMappings'>,
  fieldId: string,
) =>
  payee.merchantFieldMappings.find(field => field.merchantFieldId === fieldId)?.merchantFieldValue;

/** Some merchants take no payment from a credit card. */
export const refusesSource = (payee?: BillPayee | null, source?: Account | null): boolean =>
  payee?.card === false && !!source && isCard(source);

/** Whether the merchant is one of the two carriers whose phones can be topped up. */
export const isTopUpMerchant = (merchantId: string): boolean =>
  merchantId === 'DTOP' || merchantId === 'FTOP';

const byNickname = (payees: BillPayee[]) => sortStringArray(payees, 'payeeNickname');

/** Keeps the top-up recipients, despite its name: they are what it filters out of the payees. */
export const filterOutTopUpRecipients = (payees: readonly BillPayee[]): BillPayee[] =>
  byNickname(payees.filter(({ bnfId }) => isTopUpMerchant(bnfId)));

/** Drops the top-up recipients, which leaves the payees of bills. */
export const removeTopUpRecipients = (payees: readonly BillPayee[]): BillPayee[] =>
  byNickname(payees.filter(({ bnfId }) => !isTopUpMerchant(bnfId)));
