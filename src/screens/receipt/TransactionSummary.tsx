import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { followBackKey } from '@/components/buttons/finger';
import { useStandstill } from '@/components/buttons/useStandstill';
import { Container } from '@/components/Container';
import { Gradient } from '@/components/grounds/Gradient';
import { Pager } from '@/components/pager/Pager';
import { ReceiptCard } from '@/components/receipt/ReceiptCard';
import { ReceiptTiles } from '@/components/receipt/ReceiptTiles';
import { ReadingArea } from '@/components/scrolling/ReadingArea';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { usePassedProps } from '@/navigation/sceneContext';
import { onHardwareBack } from '@/platform/device/hardwareBack';
import { useDimensions } from '@/platform/display/dimensions';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { color } from '@/shared/theme/theme';
import { useAppDispatch } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';
import { followUps } from './followUps';

/** The end of every payment and application: its receipts, and where to go from them. */
export function TransactionSummary() {
  const params = usePassedProps(sceneNames.TRANSACTION_SUMMARY);
  const { transactionType: type, summaryData, canRepeat = true } = params;
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const [activeIndex, setActiveIndex] = useState(0);
  useDeliberateBackKey();

  const { makeAnotherTransaction, backToAccounts, cleanupFunction } = followUps[type];
  const doing = (followUp: Thunk) => () => dispatch(followUp);

  const isTextLarge = useIsTextLarge();
  const { width } = useDimensions();
  const hasSeveral = summaryData.length > 1;
  const ground = type === 'billPayment' && hasSeveral ? '#0183BF' : '#017BB9';
  const cards = Object.entries(summaryData).map(([place, record]) => (
    <ReceiptCard key={place} type={type} record={record} notch={ground} isSmall={hasSeveral} />
  ));

  return (
    <Container style={styles.page}>
      <Gradient style={{ paddingTop: insets.top, paddingBottom: insets.bottom }}>
        <ReadingArea
          groundColor={ground}
          style={styles.receipts}
          contentContainerStyle={styles.middle}
        >
          {hasSeveral ? (
            <Pager
              pageName="Receipt"
              pageWidth={width / (isTextLarge ? 1.15 : 1.4)}
              index={activeIndex}
              onIndexChange={setActiveIndex}
              dotColor={color.light}
              dotsStyle={styles.dots}
            >
              {cards}
            </Pager>
          ) : (
            <View style={styles.only}>{cards}</View>
          )}
        </ReadingArea>
        <ReceiptTiles
          type={type}
          record={summaryData[activeIndex]}
          actions={{
            makeAnotherTransaction:
              canRepeat && makeAnotherTransaction ? doing(makeAnotherTransaction) : undefined,
            backToAccounts: doing(backToAccounts),
            cleanupFunction: doing(cleanupFunction),
          }}
        />
      </Gradient>
    </Container>
  );
}

/** The phone's back key waits for a second, as the buttons do. */
function useDeliberateBackKey() {
  const [hasLeft] = useState(watchScene);
  const isStill = useStandstill();
  const isTooEarly = useEffectEvent(() => {
    followBackKey();
    return !isStill && !hasLeft();
  });
  useEffect(() => onHardwareBack(() => isTooEarly()), []);
}

const styles = StyleSheet.create({
  // The blue ground reaches to the foot of the screen.
  page: { paddingBottom: 0 },
  receipts: { alignSelf: 'stretch' },
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: 20 },
  dots: { marginVertical: 9 },
  only: { alignSelf: 'center', width: '87%' },
});
