import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Card } from '@/components/accountCard/Card';
import { Touchable } from '@/components/buttons/Touchable';
import { Spinner } from '@/components/Spinner';
import { card, color, PAGE_MARGIN, spacing, text } from '@/shared/theme/theme';
import type { ShownPayment } from './historySections';

type ShareProps = { readonly isSharing: boolean; readonly onShare: () => void };

type Props = ShareProps & {
  readonly payment: ShownPayment;
  readonly isExpanded: boolean;
  readonly onExpand: (isExpanded: boolean) => void;
};

const statusColors: Readonly<Record<string, string>> = {
  Success: color.special.darkGreen,
  Pending: color.special.darkOrange,
  Failed: color.special.red,
};

export function PastPaymentCard({ payment, isExpanded, onExpand, ...share }: Props) {
  const { statusMsg } = payment;
  const statusColor = statusColors[statusMsg] ?? text.body.secondary.grey.color;

  return (
    <View style={styles.place}>
      <Card
        topLeft={payment.payeeNickname}
        topRight={payment.sum}
        bottomLeft={
          <Text style={card.text.tertiary}>
            Status: <Text style={[text.decoration.bold, { color: statusColor }]}>{statusMsg}</Text>
          </Text>
        }
        listData={[
          { label: 'From', value: payment.accountLabel },
          { label: 'Payment Date', value: payment.date },
          { label: 'Reference ID', value: payment.finacleTxnId, number: true },
          { label: 'Transaction ID', value: payment.transactionId, number: true },
        ].filter(({ value }) => value)}
        listDataExpandAtCount={0}
        separatorOpacity={0}
        isExpanded={isExpanded}
        onListExpand={onExpand}
        secondaryCardBottomLeft={<ShareButton {...share} />}
      />
    </View>
  );
}

function ShareButton({ isSharing, onShare }: ShareProps) {
  return (
    <Touchable
      role="button"
      aria-label="SHARE RECEIPT"
      disabled={isSharing}
      onPress={onShare}
      style={styles.share}
    >
      {isSharing ? <Spinner /> : <images.shareIconDark width={20} height={20} />}
      <Text style={styles.shareText}>SHARE RECEIPT</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: PAGE_MARGIN, paddingTop: spacing.xsmall },
  share: {
    flexShrink: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.small,
  },
  shareText: { ...text.body.tertiary.special.blue, flexShrink: 1 },
});
