import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SlideUpModal } from '../../components/SlideUpModal';
import { SceneParamsContext } from '../../navigation/sceneContext';
import type { sceneNames } from '../../navigation/sceneNames';
import type { SceneParams } from '../../navigation/sceneParams';
import { dimensions } from '../../platform/dimensions';
import { EmbeddedReceipt } from '../../screens/receipt/EmbeddedReceipt';
import { TransactionSummary } from '../../screens/receipt/TransactionSummary';
import { color, text } from '../../shared/theme';
import type { PaymentReceipt } from '../../shared/types/receipts';
import { longText } from './longText';

type Params = SceneParams[typeof sceneNames.TRANSACTION_SUMMARY];

const payment: PaymentReceipt = {
  status: 'Success',
  amount: 12_500,
  currency: 'JMD',
  source: { accountName: 'Jane Brown', accountNumber: '404815162342' },
  destination: { accountName: 'National Water Commission' },
  transactionDate: '2026-01-05 15:07:42.120',
  transactionId: '70012345',
  finacleTransactionId: 'S48151623',
};

const transfer: PaymentReceipt = {
  ...payment,
  destination: { accountName: 'Marlon Reid', accountNumber: '404800112233' },
  remarks: 'thanks for lunch today',
};

const samples: Readonly<Record<string, Params>> = {
  Transfer: { transactionType: 'transfer', summaryData: [transfer] },
  'Everything, very long': {
    transactionType: 'transfer',
    summaryData: [
      {
        ...transfer,
        status: 'Pending',
        amount: 1_234_567_890.12,
        source: { accountName: longText, accountNumber: '404815162342' },
        destination: { accountName: longText, accountNumber: '404800112233' },
        remarks: longText,
        transactionFee: 0,
        transactionPostDate: '2026-09-30',
      },
    ],
  },
  Bills: {
    transactionType: 'billPayment',
    summaryData: [
      payment,
      { ...payment, status: 'Pending', destination: { accountName: longText } },
      { ...payment, status: 'Failed', amount: 999_999_999.99, finacleTransactionId: undefined },
    ],
  },
  'Card bill': { transactionType: 'billPayment', summaryData: [payment], canRepeat: false },
  'Top-up': {
    transactionType: 'mobileTopUp',
    summaryData: [
      {
        ...payment,
        amount: 500,
        cost: 575,
        destination: {
          accountName: 'Marlon',
          accountNumber: '18765550142',
          serviceProvider: 'Digicel',
        },
      },
    ],
  },
  'Auto-payment': {
    transactionType: 'autoPayment',
    summaryData: [
      {
        status: 'Success',
        recurringPayment: {
          payee: 'National Water Commission',
          amount: 12_500,
          currency: 'JMD',
          frequency: 'Every Month',
          noOfInstallments: 12,
          startDate: 'Jan 5, 2026',
        },
      },
    ],
  },
  'New account': {
    transactionType: 'newAccountOpening',
    summaryData: [
      {
        status: 'Success',
        newAccountOpening: {
          accountType: 'Regular Savings',
          branch: 'Half Way Tree',
          accountNumber: '404815162342',
          minimumOpeningBalance: 1000,
          maxDaysToFundAccount: 30,
          currency: 'JMD',
        },
      },
    ],
  },
  Application: {
    transactionType: 'newAccountOpening',
    summaryData: [
      {
        status: 'Pending',
        newAccountOpening: {
          accountType: 'Regular Savings',
          branch: 'Half Way Tree',
          referenceNumber: 'A-20260105-77',
        },
      },
    ],
  },
  'Live chat': {
    transactionType: 'liveChat',
    summaryData: [
      {
        status: 'Success',
        liveChatMessage:
          'Thank you for chatting with us today.\nWe would love your feedback on your interaction with the agent.',
      },
    ],
  },
};

export function ReceiptsSection() {
  const [name, setName] = useState('Transfer');
  const [isSheetShown, setIsSheetShown] = useState(false);
  const [height, setHeight] = useState(550);

  return (
    <View style={styles.page}>
      <ScrollView horizontal style={styles.names} showsHorizontalScrollIndicator={false}>
        {Object.keys(samples).map(sample => (
          <Pressable key={sample} role="tab" onPress={() => setName(sample)}>
            <Text style={[styles.name, sample === name && styles.chosen]}>{sample}</Text>
          </Pressable>
        ))}
        <Pressable role="button" onPress={() => setIsSheetShown(true)}>
          <Text style={styles.name}>In a sheet</Text>
        </Pressable>
      </ScrollView>
      <SceneParamsContext value={samples[name]}>
        <TransactionSummary key={name} />
      </SceneParamsContext>
      <SlideUpModal
        show={isSheetShown}
        noPadding
        height={Math.min(height + 250, dimensions.height - 40)}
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
