/*
 * Draws one list item: a day heading where the item opens a day, then the description with its
 * signed amount, and a date line for credit cards. The item itself says whether it opens a day, so
 * the row needn't know its neighbours. The amount is worked out in two forms, one to be seen and
 * one for screen readers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type Amount, formatMoney, isKnown, unknownFigure } from '@/shared/money/money';
import { toTitleCase } from '@/shared/texts/strings';
import { palette } from '@/shared/theme/palette';
import { color, figures, PAGE_MARGIN, splitRow, text } from '@/shared/theme/theme';
import { dayHeadingOf, type TransactionListItem, transactionDateOf } from './TransactionListItem';

/** One transaction, and the day above it where one begins. */
export function AccountTransactionRow({ item }: { readonly item: TransactionListItem }) {
  const { transaction, isCreditCard, opensDay } = item;
  // Any type other than 'D' is treated as incoming: no minus, and the green style.
  const isDebit = transaction.transactionType === 'D';
  const amount = describeAmount(transaction.transactionAmount, isDebit, isCreditCard);
  // Lowered first, so that the result doesn't depend on the capitals in the incoming text.
  const description = toTitleCase(transaction.transactionDesc.toLowerCase());

  return (
    <>
      {opensDay && (
        <View style={styles.heading}>
          <Text role="heading" style={text.body.tertiary.special.blue}>
            {dayHeadingOf(item)}
          </Text>
        </View>
      )}
      <View
        role="group"
        aria-label={`TRANSACTION OF ${description} WITH AMOUNT OF ${amount.spoken}`}
        style={styles.row}
      >
        <View style={styles.line}>
          <Text selectable style={styles.description}>
            {description}
          </Text>
          <Text
            selectable
            aria-label={amount.spoken}
            style={[styles.amount, !isDebit && styles.credit]}
          >
            {amount.text}
          </Text>
        </View>
        {isCreditCard && (
          <Text selectable style={styles.date}>
            {transactionDateOf(item)}
          </Text>
        )}
      </View>
    </>
  );
}

/**
 * The sign and the spoken word can differ. An incoming amount formatted as 25.00 shows "+ $25.00"
 * on a bank account and no sign on a credit card, yet is spoken "plus $25.00" on both. A debit
 * shows "- $25.00" and is spoken "minus $25.00".
 */
function describeAmount(amount: Amount, isDebit: boolean, isCreditCard: boolean) {
  // Checked before formatting, so that a missing amount gets the placeholder without a sign or a
  // dollar symbol.
  if (!isKnown(amount)) return { text: unknownFigure, spoken: 'unknown' };
  const money = `$${formatMoney(amount)}`;
  const sign = isDebit ? '-' : isCreditCard ? '' : '+';
  return { text: `${sign} ${money}`, spoken: `${isDebit ? 'minus' : 'plus'} ${money}` };
}

const bold = { ...text.body.secondary.dark, ...text.decoration.bold };

const styles = StyleSheet.create({
  heading: {
    paddingVertical: 15,
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: palette.grey.F4FAFE,
  },
  row: {
    paddingVertical: 15,
    paddingHorizontal: PAGE_MARGIN,
    borderBottomWidth: 1,
    borderColor: palette.grey.eee,
    backgroundColor: color.light,
  },
  line: { ...splitRow.line, alignItems: 'flex-start' },
  // An amount that needs more than the rest goes below.
  description: { ...bold, minWidth: 0, flexGrow: 1, flexBasis: '55%' },
  amount: { ...bold, ...figures, marginLeft: 'auto' },
  credit: { color: color.special.darkGreen },
  date: { ...text.caption.primary.grey, marginTop: 5 },
});
