import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Line, Svg } from 'react-native-svg';
import { color, splitRow, text } from '@/shared/theme/theme';
import type { NewAccountReceipt, ReceiptRecord } from '@/shared/types/receipts';
import { useIsTextLarge } from '../text/useIsTextLarge';
import { getNextSteps } from './nextSteps';
import { getReceiptRows, type ReceiptRow } from './receiptRows';

type Props = { readonly record: ReceiptRecord; readonly textStyle: TextStyle };

/** The lower part of a receipt: row by row, what was done. */
export function ReceiptDetails({ record, textStyle }: Props) {
  return (
    <>
      <DashedRule />
      {'liveChatMessage' in record && (
        <Text style={[textStyle, styles.message]}>{record.liveChatMessage}</Text>
      )}
      {'newAccountOpening' in record && (
        <Text style={[textStyle, styles.heading]}>Account Details</Text>
      )}
      <ReceiptRows rows={getReceiptRows(record)} textStyle={textStyle} />
      {'newAccountOpening' in record && (
        <NextSteps account={record.newAccountOpening} textStyle={textStyle} />
      )}
    </>
  );
}

type RowsProps = { readonly rows: readonly ReceiptRow[]; readonly textStyle: TextStyle };

export function ReceiptRows({ rows, textStyle }: RowsProps) {
  const isTextLarge = useIsTextLarge();
  return rows.map(({ title, data }) => (
    <View key={title}>
      {title === 'Transaction ID' && <DashedRule />}
      <View style={styles.row}>
        <Text style={[textStyle, splitRow.label]}>{title}:</Text>
        <Text style={[textStyle, styles.data, isLong(data) && !isTextLarge && styles.beside]}>
          {data}
        </Text>
      </View>
    </View>
  ));
}

/** Takes two lines anyway, which then begin beside the title and not under it. */
const isLong = (data: string) => data.length > 28;

type NextStepsProps = {
  readonly account: NewAccountReceipt['newAccountOpening'];
  readonly textStyle: TextStyle;
};

function NextSteps({ account, textStyle }: NextStepsProps) {
  const steps = getNextSteps(account);
  if (!steps) return null;
  return (
    <>
      <DashedRule />
      <Text style={[textStyle, styles.heading]}>Next Steps!</Text>
      <Text style={textStyle}>
        {steps.beginning}
        <Text style={text.decoration.bold}>{steps.minimum}</Text>
        {steps.end}
      </Text>
    </>
  );
}

export function DashedRule() {
  return (
    <Svg aria-hidden width="100%" height={2} style={styles.rule}>
      <Line
        x2="100%"
        y1={1}
        y2={1}
        stroke={color.special.lightGrey}
        strokeWidth={2}
        strokeDasharray="20 15"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  // One by one, as a browser knows them: it draws the rule by itself.
  rule: { marginTop: 12, marginBottom: 12 },
  message: { textAlign: 'center' },
  heading: { ...text.decoration.bold, marginBottom: 4 },
  row: { ...splitRow.line, alignItems: 'flex-start', paddingVertical: 4 },
  beside: { flexBasis: '50%' },
  data: { ...text.decoration.bold, ...splitRow.value },
});
