import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/components/buttons/Pressable';
import { EmbeddedReceipt } from '@/components/receipt/EmbeddedReceipt';
import { SlideUpModal } from '@/components/SlideUpModal';
import { SceneParamsContext } from '@/navigation/sceneContext';
import { dimensions } from '@/platform/display/dimensions';
import { TransactionSummary } from '@/screens/receipt/TransactionSummary';
import { color, text } from '@/shared/theme/theme';
import { receiptSamples, transfer } from './receiptSamples';

export function ReceiptsSection() {
  const [name, setName] = useState('Transfer');
  const [isSheetShown, setIsSheetShown] = useState(false);
  const [height, setHeight] = useState(400);

  return (
    <View style={styles.page}>
      <ScrollView
        role="tablist"
        horizontal
        style={styles.names}
        showsHorizontalScrollIndicator={false}
      >
        {Object.keys(receiptSamples).map(sample => (
          <Pressable key={sample} role="tab" onPress={() => setName(sample)}>
            <Text style={[styles.name, sample === name && styles.chosen]}>{sample}</Text>
          </Pressable>
        ))}
        <Pressable role="tab" onPress={() => setIsSheetShown(true)}>
          <Text style={styles.name}>In a sheet</Text>
        </Pressable>
      </ScrollView>
      <SceneParamsContext value={receiptSamples[name]}>
        <TransactionSummary key={name} />
      </SceneParamsContext>
      <SlideUpModal
        show={isSheetShown}
        label="Receipt"
        noPadding
        height={Math.min(height + 150, dimensions.height - 40)}
      >
        <EmbeddedReceipt
          transactionType="quickSend"
          record={transfer}
          getContentHeight={setHeight}
          actions={{
            makeAnotherTransaction: () => {},
            backToAccounts: () => {},
            cleanupFunction: () => setIsSheetShown(false),
          }}
        />
      </SlideUpModal>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  names: { flexGrow: 0, backgroundColor: color.special.darkBlue },
  name: { ...text.body.tertiary.light, padding: 8 },
  chosen: { color: color.special.yellow },
});
