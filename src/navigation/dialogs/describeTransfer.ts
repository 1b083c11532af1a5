import { destinationType as types } from '@/shared/constants';
import { isCutOffTimePeriod, setDateTime } from '@/shared/dates/cutOffWindow';
import { type DateValue, date, dateTimeFormats } from '@/shared/dates/dates';
import { formatMoney } from '@/shared/money/money';
import { lastFourOf, truncateString } from '@/shared/texts/masks';
import { toTitleCase } from '@/shared/texts/strings';
import type { AppState } from '@/state/rootReducer';
import { selectCurrentDate } from '@/state/selectors/currentDate';
import { selectTransferTerms } from '@/state/selectors/features';

/** For another bank, once ACH or RTGS is chosen. */
const sendable: readonly string[] = [
  types.INTERNAL_OWN,
  types.INTERNAL_OTHER,
  types.EXTERNAL_ACH,
  types.EXTERNAL_RTGS,
];

type Party = { readonly name: string; readonly number: string };

/** What is about to be sent, line by line, to read and to hear. Nothing without a complete transfer. */
export function describeTransfer(state: AppState): { text: string; label: string } | undefined {
  const { transfer } = state;
  const { sourceAccount, destinationAccount, destinationType, remarks } = transfer;
  if (!sourceAccount || !destinationAccount || !sendable.includes(destinationType))
    return undefined;

  const isToOtherBank =
    destinationType === types.EXTERNAL_ACH || destinationType === types.EXTERNAL_RTGS;
  const terms = selectTransferTerms(state);
  const now = date(selectCurrentDate(state));
  const day = isToOtherBank ? processingDay(now, destinationType, terms, state.businessDate) : now;
  const from = { name: sourceAccount.accountType, number: sourceAccount.accountNumber };
  const to = recipientOf(destinationAccount);

  const amount = `Send: ${transfer.transferCurrency} ${formatMoney(transfer.amount)}`;
  const on = `On: ${day.format(dateTimeFormats.date.full)}`;
  const { fee } = destinationType === types.EXTERNAL_RTGS ? terms.rtgs : terms.ach;
  return {
    text: [
      amount,
      `To: ${toTitleCase(to.name)} (${truncateString(to.number)})`,
      `From: ${toTitleCase(from.name)} (${truncateString(from.number)})`,
      on,
      ...(remarks ? [`For: ${remarks}`] : []),
      ...(isToOtherBank ? [`Fee: JMD ${formatMoney(fee)}`] : []),
    ].join('\n'),
    label: [amount, `To: ${spoken(to)}`, `From: ${spoken(from)}`, `${on}  DISCLAIMER: `].join('\n'),
  };
}

function recipientOf(destination: NonNullable<AppState['transfer']['destinationAccount']>): Party {
  if ('beneficiaryAccount' in destination) {
    return { name: destination.beneficiaryNickname, number: destination.beneficiaryAccount };
  }
  const { accountNumber: number } = destination;
  return 'beneficiaryName' in destination
    ? { name: destination.beneficiaryName, number }
    : { name: destination.accountType, number };
}

/** Digits apart, so that they are read one by one. */
const spoken = ({ name, number }: Party) =>
  `${toTitleCase(name)}, ACCOUNT NUMBER ENDING WITH (${[...lastFourOf(number)].join(' ')})`;

type TransferTerms = ReturnType<typeof selectTransferTerms>;

/** The day on which another bank gets the money; today until the bank has told its next working day. */
export function processingDay(
  now: DateValue,
  type: 'ACH' | 'RTGS',
  terms: TransferTerms,
  { isBusinessDate, nextBusinessDate }: AppState['businessDate'],
): DateValue {
  // Before RTGS opens on a working day, both kinds of transfer still go out that day.
  const isEarly = isBusinessDate === true && now.isBefore(setDateTime(now, terms.rtgs.startTime));
  const isForToday = isBusinessDate === true && (isEarly || !isCutOffTimePeriod(now, terms, type));
  const next = date(nextBusinessDate);
  return isForToday || !nextBusinessDate || !next.isValid ? now : next;
}
