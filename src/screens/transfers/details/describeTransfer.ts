/*
 * Writes the lines the customer reads before agreeing to a transfer. They are made from the order
 * alone, without looking at the store, so they match what is sent from that same order.
 */
import { dateTimeFormats, formatDay } from '@/shared/dates/dates';
import { homeCurrency } from '@/shared/money/currencies';
import { formatSum, unbroken } from '@/shared/money/money';
import {
  accountNumberOf,
  isAtOtherBank,
  isOtherBank,
  isOwnAccount,
  nicknameOf,
} from '@/shared/products/transfers';
import { truncateString } from '@/shared/texts/masks';
import { toTitleCase } from '@/shared/texts/strings';
import type { BankAccount } from '@/shared/types/accounts';
import type { Transfer, TransferDestination } from '@/shared/types/transfers';

/** What the customer confirms, the bank is sent, and the receipt tells. */
export type TransferOrder = {
  readonly transfer: Transfer;
  readonly source: BankAccount;
  readonly destination: TransferDestination;
  /** In Jamaican dollars. */
  readonly fee: number;
};

/**
 * The note's line is left out when the note is empty. The fee's line depends on the kind of
 * transfer and not on the sum, so a transfer to another bank shows its fee even when that is 0.
 */
export const describeTransfer = ({ transfer, source, destination, fee }: TransferOrder) => [
  `Send: ${unbroken(formatSum(transfer.transferCurrency, transfer.amount))}`,
  `To: ${describeParty(destination)}`,
  `From: ${describeParty(source)}`,
  `On: ${formatDay(transfer.effectiveDate, dateTimeFormats.date.full)}`,
  ...(transfer.remarks ? [`For: ${transfer.remarks}`] : []),
  ...(isOtherBank(transfer.destinationType)
    ? [`Fee: ${unbroken(formatSum(homeCurrency, fee))}`]
    : []),
];

const describeParty = (party: TransferDestination) =>
  `${toTitleCase(nameOf(party))} (${truncateString(accountNumberOf(party))})`;

/**
 * An own account goes by its type here, as in "Chequing (•••9888)", whereas the form prefers its
 * alias.
 */
function nameOf(party: TransferDestination): string {
  if (isOwnAccount(party)) return party.accountType;
  return isAtOtherBank(party) ? party.beneficiaryName : nicknameOf(party);
}
