import { StyleSheet, Text, View } from 'react-native';
import { Polygon, Svg } from 'react-native-svg';
import { images } from '@/assets/images/images';
import { formatSum } from '@/shared/money/money';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, color, iconSize, text } from '@/shared/theme/theme';
import type { ReceiptRecord, ReceiptStatus, ReceiptType } from '@/shared/types/receipts';
import { badgeOverhang, ReceiptBadge } from './ReceiptBadge';
import { ReceiptDetails } from './ReceiptDetails';
import { getReceiptTitle, readStatus } from './receiptKinds';

type Props = {
  readonly type: ReceiptType;
  readonly record: ReceiptRecord;
  /** The colour behind the card, seen through a notch in its edge. */
  readonly notch?: string;
  /** Small print, for a narrow card. */
  readonly isSmall?: boolean;
};

/** One receipt, as the customer sees it and as it is shared. */
export function ReceiptCard({ type, record, notch, isSmall = false }: Props) {
  const status = readStatus(type, record.status);
  const { primary, secondary, tertiary } = text.body;

  return (
    <View style={styles.card}>
      {notch && <Notch fill={notch} />}
      <ReceiptBadge fill={color.light} rim={color.special.lightGrey}>
        <images.zavLogo width={iconSize.medium} accessibilityLabel="ZAV" />
      </ReceiptBadge>
      <View style={styles.titleLine}>
        <Text role="heading" style={[isSmall ? secondary.dark : primary.dark, styles.title]}>
          {getReceiptTitle(type, status)}
        </Text>
        {!('newAccountOpening' in record) && <StatusDot status={status} />}
      </View>
      {'amount' in record && record.amount !== undefined && !('cost' in record) && (
        <Text maxFontSizeMultiplier={largestAmountScale} style={styles.amount}>
          {formatSum(record.currency, record.amount)}
        </Text>
      )}
      <ReceiptDetails record={record} textStyle={isSmall ? tertiary.dark : secondary.dark} />
    </View>
  );
}

export const statusSigns = {
  Success: { fill: color.special.darkGreen, Icon: images.tickLight },
  Pending: { fill: color.special.orange, Icon: images.timeIconLight },
  Failed: { fill: color.special.red, Icon: images.warning },
};

function StatusDot({ status }: { readonly status: ReceiptStatus }) {
  const { fill, Icon } = statusSigns[status];
  return (
    <View style={[styles.dot, { backgroundColor: fill }]}>
      <Icon width={11} height={11} accessibilityLabel={status} />
    </View>
  );
}

function Notch({ fill }: { readonly fill: string }) {
  return (
    <Svg aria-hidden width={20} height={40} style={styles.notch}>
      <Polygon points="0,0 20,20 0,40" fill={fill} />
    </Svg>
  );
}

/** Any larger, the longest sum would break in the middle on a small phone. */
const largestAmountScale = 1.6;

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    marginTop: badgeOverhang,
    padding: 20,
    paddingTop: 0,
    borderRadius: CARD_BORDER_RADIUS,
    backgroundColor: color.light,
  },
  notch: { position: 'absolute', top: 38, left: -1 },
  titleLine: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 12,
  },
  title: { ...text.decoration.bold, flexShrink: 1, textAlign: 'center' },
  dot: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
  },
  amount: {
    marginTop: 8,
    color: palette.black,
    fontSize: 16,
    fontWeight: '600',
    textAlign: 'center',
  },
});
