import { toHomeCurrency } from '@/shared/money/exchange';
import { isKnown } from '@/shared/money/money';
import { serviceProvider, serviceProviderOf } from '@/shared/products/topUpRecipients';
import type { BillPayee, CreditOption, TopUp } from '@/shared/types/payments';
import type { FxRate } from '@/shared/types/tools';
import type { CreditLists } from './useCreditLists';

/** A top-up as far as the customer has come. */
export type Choices = Partial<TopUp>;

/** Whose credits are on offer: Digicel's until a recipient is chosen. */
export const carrierOf = (recipient: BillPayee | undefined) =>
  recipient ? serviceProviderOf(recipient) : serviceProvider.DIGICEL;

/** An unknown balance, or a foreign one without its rate, can't be compared, so the bank decides. */
export function exceedsBalance({ source, credit }: Choices, rates: readonly FxRate[]): boolean {
  if (!source || !credit || !isKnown(source.availableBalance)) return false;
  const balance = toHomeCurrency(Number(source.availableBalance), source.currency, rates);
  return balance !== undefined && credit.maxAmount > balance;
}

/** The chosen credit at the price of the recipient's carrier, if that sells it and the source can pay. */
export function priceCredit(
  { source, recipient, credit: chosen }: Choices,
  lists: CreditLists,
  rates: readonly FxRate[],
): CreditOption | undefined {
  const credit = lists[carrierOf(recipient)]?.find(({ listId }) => listId === chosen?.listId);
  return exceedsBalance({ source, credit }, rates) ? undefined : credit;
}
