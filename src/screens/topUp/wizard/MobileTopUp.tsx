/*
 * Draws the page on which a top-up is chosen, reviewed and sent. The choices come from one hook
 * and the state of sending from another; the component itself keeps which step is open and how far
 * the page has scrolled. Once all three choices exist, no step is open and nothing is being sent,
 * the send area appears and hands the complete top-up to the sending hook. While the phase is not
 * 'choosing', the progress bar names the recipient and the credit of that top-up.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Container } from '@/components/Container';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { useScrollAlong } from '@/components/scrolling/useScrollAlong';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { PAGE_MARGIN, text } from '@/shared/theme/theme';
import type { TopUp } from '@/shared/types/payments';
import { MobileTopUpAccordion } from './MobileTopUpAccordion';
import { SendArea } from './SendArea';
import { formatWholeCredit } from './summaries';
import { useChoices } from './useChoices';
import { useSending } from './useSending';

/** Credit for a prepaid phone in three steps: from where, to whom, how much. */
export function MobileTopUp() {
  const choosing = useChoices();
  const { sending, handleMobileTopUp, handleMobileTopUpSuccess } = useSending();
  // -1 means that all steps are closed, which is how the page starts and what a review requires.
  const [openedStep, setOpenedStep] = useState(-1);
  const [isScrolled, setIsScrolled] = useState(false);
  // The accordion reports positions without the intro above it, so this height is added to them:
  // an intro of 200 and a step at 60 give 260.
  const [introHeight, setIntroHeight] = useState(0);
  const isTextLarge = useIsTextLarge();

  const { source, recipient, credit } = choosing.choices;
  // Stays undefined while one of the three is missing, and narrows the type so that the send area
  // gets a complete top-up.
  const topUp = source && recipient && credit && { source, recipient, credit };
  // Taken from the sending state and not from the choices, so the progress message names what was
  // handed over.
  const underWay = sending.phase === 'choosing' ? undefined : sending.topUp;
  const isInReview = topUp !== undefined && openedStep === -1 && !underWay;

  const page = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const scrollAlong = useScrollAlong(page, scrolled);
  // An effect event reads the latest topUp and introHeight without making them dependencies. The
  // page therefore moves when openedStep becomes -1, not when a choice or the layout changes. A
  // complete top-up brings the steps into view below the intro; otherwise the target is the top.
  const returnFromStep = useEffectEvent(() => scrollAlong(topUp ? introHeight : 0));
  useEffect(() => {
    if (openedStep === -1) returnFromStep();
  }, [openedStep]);

  const sendArea = isInReview && <SendArea topUp={topUp} onSend={() => handleMobileTopUp(topUp)} />;

  return (
    <Container showHeaderArea showHeaderAreaShadow={isScrolled}>
      <ScrollView
        ref={page}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // Kept in a ref because it changes with every scroll event and must not redraw the page.
          // The state below redraws it only when the offset crosses 6.
          scrolled.current = nativeEvent.contentOffset.y;
          setIsScrolled(scrolled.current > 6);
        }}
      >
        <View
          onLayout={({ nativeEvent }) => setIntroHeight(nativeEvent.layout.height)}
          style={styles.intro}
        >
          <images.topUpHeader width={200} height={110} />
          <Text style={styles.invitation}>
            {topUp
              ? 'Review details below before swiping to send:'
              : 'Top-up with three easy steps:'}
          </Text>
        </View>
        <View style={styles.steps}>
          <MobileTopUpAccordion
            {...choosing}
            openedStep={openedStep}
            onOpen={setOpenedStep}
            onGrow={top => scrollAlong(introHeight + top)}
          />
        </View>
        {/* In large text it would leave the steps no room, so it follows them. */}
        {isTextLarge && sendArea}
      </ScrollView>
      {!isTextLarge && sendArea}
      <ProgressBar
        isVisible={underWay !== undefined}
        endpointData={[{ completionTime: 15, hasSucceeded: sending.phase === 'sent' }]}
        message={underWay ? progressMessage(underWay) : { beginning: '' }}
        handleSuccess={handleMobileTopUpSuccess}
      />
    </Container>
  );
}

const progressMessage = ({ recipient, credit }: TopUp) => ({
  beginning: 'Making sure',
  middle: recipient.payeeNickname,
  end: `gets their ${formatWholeCredit(credit)} credit...`,
});

const styles = StyleSheet.create({
  intro: { alignItems: 'center', gap: 10, paddingHorizontal: PAGE_MARGIN, paddingTop: 5 },
  invitation: { ...text.body.primary.dark, textAlign: 'center' },
  steps: { paddingHorizontal: PAGE_MARGIN, paddingTop: 15 },
});
