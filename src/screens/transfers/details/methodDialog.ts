/*
 * Decides what a customer hears on choosing RTGS or ACH, from the hour and the business days. The
 * main function picks the case, and the helpers below it tie each kind of dialog to its effect:
 * chosen at once, chosen after a yes, or not at all. Nothing is opened or stored here; the caller
 * shows the dialog and acts on the result.
 */
import { isCutOffTimePeriod, isEarly, setDateTime } from '@/shared/dates/cutOffWindow';
import { type DateValue, dateTimeFormats, formatDay } from '@/shared/dates/dates';
import { formatMoney } from '@/shared/money/money';
import type { PopupModalData } from '@/shared/overlays';
import type { TextRun } from '@/shared/texts/RichText';
import type { OtherBankMethod } from '@/shared/types/transfers';
import type { AppState } from '@/state/rootReducer';
import type { selectTransferTerms } from '@/state/selectors/features';

/**
 * Whether today is a business day can be true, false or null for not known, and the two methods
 * treat null differently.
 */
type Circumstances = Pick<AppState['businessDate'], 'isBusinessDate' | 'nextBusinessDate'> & {
  readonly now: DateValue;
  readonly terms: ReturnType<typeof selectTransferTerms>;
};

type MethodDialog = {
  readonly isChosen: 'atOnce' | 'ifAgreed' | 'never';
  readonly dialog: PopupModalData;
};

/** What the customer is told on choosing a way to another bank now, and whether it is chosen. */
export function methodDialog(method: OtherBankMethod, circumstances: Circumstances): MethodDialog {
  const { now, terms, isBusinessDate } = circumstances;
  const isOutside = isCutOffTimePeriod(now, terms, method);
  // Uses "hours", which is declared further down. That works because it is first called after that
  // line has run; an earlier call would throw.
  const ask = (header: string, when: readonly TextRun[]) =>
    askToProceed(header, `${method} transfers are processed between ${hours}`, when);
  const { startTime, endTime, fee, feeNote } = method === 'RTGS' ? terms.rtgs : terms.ach;
  const end = formatTime(now, endTime);
  const hours = `${formatTime(now, startTime)} and ${end} on business days.`;
  const nextDay = ['on ', { bold: nameNextBusinessDay(circumstances) }];

  // Comes before the checks for closed hours, so that 08:29 on a business day, with RTGS opening
  // at 8:30, promises today and not the next business day. It needs a day known to be a business
  // day: 08:00 on a holiday goes on to the cases below.
  if (isBusinessDate && isEarly(now, terms, method)) {
    return ask(`You Are Early For ${method} Transfers`, [
      { bold: 'today, during processing hours' },
    ]);
  }
  if (method === 'RTGS') {
    // An unknown day counts as no business day for RTGS, so the customer is asked first.
    if (!isBusinessDate) return ask('Today Is Not A Business Day', nextDay);
    if (isOutside) return ask('Cutoff Time Has Passed', nextDay);
    const speed = `These transfers, once initiated before ${end}, are completed within two (2) hours.`;
    return explain(method, speed, fee, feeNote);
  }
  // Only a certain false refuses ACH. With an unknown day at 16:00 both checks are passed over and
  // ACH is chosen at once, its text saying what happens after the end time.
  if (isBusinessDate === false) return noAchToday;
  if (isBusinessDate && isOutside) return ask('Cutoff Time has Passed', nextDay);
  const speed = `These transfers are dispatched twice per day. Customers can expect credit within 24 hours. Transactions initiated after ${end} will be processed next business day.`;
  return explain(method, speed, fee, feeNote);
}

/**
 * The day merely carries the time for formatting: 9:00:00.000 becomes 9:00 AM.
 */
const formatTime = (day: DateValue, time: string) =>
  setDateTime(day, time).format(dateTimeFormats.time.short);

/**
 * An empty next business date falls back to today's date. The general phrase is used if formatDay
 * gives nothing, and it still fits after "on".
 */
const nameNextBusinessDay = ({ now, nextBusinessDate }: Circumstances) =>
  formatDay(nextBusinessDate || now, dateTimeFormats.date.full) ?? 'the next business day';

/**
 * The runs in "when" are set in the middle of a sentence, so they must read on from "processed"
 * and bring no full stop.
 */
const askToProceed = (header: string, hours: string, when: readonly TextRun[]): MethodDialog => ({
  isChosen: 'ifAgreed',
  dialog: {
    header,
    body: [
      `${hours}\n\nYour transaction will be processed `,
      ...when,
      '. Would you like us to proceed?',
    ],
    yesButtonText: 'Yes, Proceed',
    noButtonText: 'Dismiss',
  },
});

/**
 * The cost and the note are independent: a fee of 201.55 adds a cost line, a fee of 0 adds none,
 * and a note that isn't empty is added in either case.
 */
const explain = (method: string, speed: string, fee: number, feeNote: string): MethodDialog => ({
  isChosen: 'atOnce',
  dialog: {
    name: `${method}Modal`,
    header: `${method} Transfer`,
    body: [
      speed,
      ...(fee > 0 ? [{ bold: `\n\nCost JMD ${formatMoney(fee)}\n(Inclusive of GCT)` }] : []),
      ...(feeNote ? [{ bold: `\n\n${feeNote}` }] : []),
      '\n\nPlease note that additional charges may be imposed by the receiving bank.',
    ],
    yesButtonText: 'OKAY',
  },
});

/**
 * There is a single button, as there is nothing to agree to, and the draft keeps the method it
 * had.
 */
const noAchToday: MethodDialog = {
  isChosen: 'never',
  dialog: {
    header: 'Cutoff Time has Passed',
    body: 'The transaction cannot be submitted on this date as the cutoff time for this transaction type has passed',
    yesButtonText: 'OKAY',
  },
};
