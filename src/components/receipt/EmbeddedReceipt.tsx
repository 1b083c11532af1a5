import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReceiptRecord, ReceiptType } from '@/shared/types/receipts';
import { ReadingArea } from '../scrolling/ReadingArea';
import { ReceiptCard } from './ReceiptCard';
import { type ReceiptActions, ReceiptTiles } from './ReceiptTiles';

type Props = {
  readonly transactionType: ReceiptType;
  readonly record: ReceiptRecord;
  readonly actions: ReceiptActions;
  /** Told once how high the receipt is, for a sheet of the right size; its tiles take another 150. */
  readonly getContentHeight?: (height: number) => void;
};

/** A receipt on a light ground, for a sheet that it fills. */
export function EmbeddedReceipt({ transactionType, record, actions, getContentHeight }: Props) {
  const isMeasured = useRef(false);

  function reportHeight(height: number) {
    if (isMeasured.current) return;
    isMeasured.current = true;
    getContentHeight?.(height);
  }

  return (
    <>
      <ReadingArea style={styles.receipt}>
        <View
          style={styles.slot}
          onLayout={({ nativeEvent }) => reportHeight(nativeEvent.layout.height)}
        >
          <ReceiptCard type={transactionType} record={record} />
        </View>
      </ReadingArea>
      <ReceiptTiles type={transactionType} record={record} actions={actions} iconTheme="dark" />
    </>
  );
}

const styles = StyleSheet.create({
  receipt: { alignSelf: 'stretch' },
  slot: { alignSelf: 'center', width: '87%', paddingVertical: 20 },
});
