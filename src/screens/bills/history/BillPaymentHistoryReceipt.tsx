import { StyleSheet, Text, View } from 'react-native';
import { badgeOverhang, ReceiptBadge } from '@/components/receipt/ReceiptBadge';
import { statusSigns } from '@/components/receipt/ReceiptCard';
import { DashedRule, ReceiptRows } from '@/components/receipt/ReceiptDetails';
import { getReceiptTitle, isStatus } from '@/components/receipt/receiptKinds';
import { knownRows } from '@/components/receipt/receiptRows';
import { card, color, spacing, text } from '@/shared/theme/theme';
import type { ShownPayment } from './historySections';

/** The picture that is shared of a past payment. */
export function BillPaymentHistoryReceipt({ billPayment }: { readonly billPayment: ShownPayment }) {
  const { statusMsg: status } = billPayment;
  // A status that the app doesn't know proves no payment, so it gets no tick.
  const { fill, Icon } = statusSigns[isStatus(status) ? status : 'Pending'];

  return (
    <View style={styles.card}>
      <ReceiptBadge fill={fill} rim={color.light}>
        <Icon width={26} height={26} />
      </ReceiptBadge>
      {isStatus(status) && (
        <Text style={styles.title}>{getReceiptTitle('billPayment', status)}</Text>
      )}
      <DashedRule />
      <ReceiptRows
        textStyle={text.body.secondary.dark}
        rows={knownRows([
          ['From', billPayment.accountLabel],
          ['To', billPayment.payeeNickname],
          ['Amount', billPayment.sum],
          ['Submitted', billPayment.date],
          ['Transaction ID', billPayment.transactionId],
          ['Reference ID', billPayment.finacleTxnId],
        ])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card.flat, marginTop: badgeOverhang, paddingTop: 0 },
  title: { ...card.text.primary, marginTop: spacing.medium, textAlign: 'center' },
});
