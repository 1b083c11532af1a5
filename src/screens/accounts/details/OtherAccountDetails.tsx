/*
 * Lists the terms of a loan or a deposit as labelled rows. The account type picks one of two
 * builders, which turn the details into plain strings, and Row then lays each out by whether it
 * has one value or two. Missing figures become a placeholder while the strings are built, so the
 * rows keep their number and order when the details arrive.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CardSeparator } from '@/components/accountCard/CardSeparator';
import { dateTimeFormats, formatDay } from '@/shared/dates/dates';
import { formatMoney, unknownFigure } from '@/shared/money/money';
import { getHeightPercentage } from '@/shared/theme/layout';
import { splitRow, text } from '@/shared/theme/theme';
import type { DepositAccountDetails, LoanAccountDetails } from '@/shared/types/accounts';

type Props = {
  readonly accountType: string;
  readonly loanAccountDetails: LoanAccountDetails | null | undefined;
  readonly depositAccountDetails: DepositAccountDetails | null | undefined;
};

/** The terms of a loan or a term deposit, empty until they are known. */
export function OtherAccountDetails({
  accountType,
  loanAccountDetails,
  depositAccountDetails,
}: Props) {
  // Any type other than LOANS is shown as a deposit. Null and undefined details both become an
  // empty object, from which the builders make rows of placeholders.
  const rows =
    accountType === 'LOANS'
      ? loanRows(loanAccountDetails ?? {})
      : depositRows(depositAccountDetails ?? {});
  return (
    <>
      <CardSeparator />
      {rows.map(row => (
        <Row key={row.label} {...row} />
      ))}
    </>
  );
}

/**
 * Leaving value2 out asks for the one-line layout. A second value that is merely unknown must be
 * given as the placeholder, or the row would change its shape.
 */
type RowContent = { readonly label: string; readonly value1: string; readonly value2?: string };

/**
 * Only an undefined instalment counts as unknown, so 0 is still formatted as an amount. Without a
 * currency, trim removes the space left in front. The period needs just one of its two dates: the
 * other then shows as the placeholder beside the dash.
 */
const loanRows = ({
  installmentAmount,
  openDate,
  loanEndDate,
  ...loan
}: LoanAccountDetails): readonly RowContent[] => [
  {
    label: 'Next Payment',
    value1: day(loan.nextPaymentDueDate),
    value2:
      installmentAmount === undefined
        ? unknownFigure
        : `${loan.currency ?? ''} ${formatMoney(installmentAmount)}`.trim(),
  },
  {
    label: 'Loan Period',
    value1: months(loan.loanPeriod),
    value2: openDate || loanEndDate ? `${day(openDate)} - ${day(loanEndDate)}` : unknownFigure,
  },
];

const depositRows = (deposit: DepositAccountDetails): readonly RowContent[] => [
  { label: 'Account Open Period', value1: day(deposit.accountOpenPeriod) },
  { label: 'Deposit Period', value1: months(deposit.depositPeriodInMonths) },
  { label: 'Deposit Interest Rate', value1: String(deposit.depositInterestRate ?? unknownFigure) },
  { label: 'Deposit Maturity Date', value1: day(deposit.depositMaturityDate) },
];

const day = (value: string | null | undefined): string =>
  formatDay(value, dateTimeFormats.date.medium) ?? unknownFigure;

/**
 * The loose comparison catches null and undefined together. A count may come as text, so it is
 * converted before comparing: "1" gives "1 month" and 12 gives "12 months".
 */
const months = (count: number | string | null | undefined): string =>
  count == null ? unknownFigure : `${count} month${Number(count) > 1 ? 's' : ''}`;

function Row({ label, value1, value2 }: RowContent) {
  if (value2 === undefined) {
    return (
      <View style={[styles.row, splitRow.line]}>
        <Text style={text.body.secondary.grey}>{label}</Text>
        <Text
          selectable
          aria-label={`${label} is ${value1}`}
          style={[styles.value, splitRow.value]}
        >
          {value1}
        </Text>
      </View>
    );
  }
  // Two values share a line under the label, and the group's own label reads all three as one
  // sentence.
  return (
    <View style={styles.row}>
      <Text style={text.body.secondary.grey}>{label}</Text>
      <View role="group" aria-label={`${label} is ${value1}  ${value2}`} style={styles.values}>
        <Text selectable style={styles.value}>
          {value1}
        </Text>
        <Text selectable style={[styles.value, splitRow.value]}>
          {value2}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: getHeightPercentage(10) },
  values: { ...splitRow.line, paddingVertical: getHeightPercentage(5) },
  value: text.body.secondary.dark,
});
