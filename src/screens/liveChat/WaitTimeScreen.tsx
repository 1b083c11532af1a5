/*
 * Fills the scene while the customer waits for an agent. The estimate from the store starts a
 * countdown in seconds; while some are left the time is shown, and after that a spinner with a
 * request for a little more patience. The end of the countdown changes only what is shown here:
 * the screen goes when its parent no longer renders it.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Spinner } from '@/components/Spinner';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { color, figures, separator, text } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { formatEstimatedWaitTime } from './formatEstimatedWaitTime';

export function WaitTimeScreen() {
  const estimate = useAppSelector(state => state.liveChatEstimatedWaitTime.estimatedWaitTime);
  const secondsLeft = useCountdown(estimate);
  // Large text needs the picture's room to keep the time in view.
  const isTextLarge = useIsTextLarge();

  return (
    <ScrollView contentContainerStyle={styles.panel}>
      {!isTextLarge && <images.estimatedWaitTime height={140} />}
      <Text style={styles.request}>Please wait for the next available agent to assist you.</Text>
      <View style={styles.divider} />
      <View style={styles.wait}>
        {secondsLeft > 0 ? (
          <>
            <Text style={styles.label}>Estimated Wait Time</Text>
            <ShapeLabel role="timer" style={styles.time}>
              {formatEstimatedWaitTime(secondsLeft)}
            </ShapeLabel>
          </>
        ) : (
          <>
            <Text style={styles.label}>One moment while we get your agent to you...</Text>
            <Spinner />
          </>
        )}
      </View>
    </ScrollView>
  );
}

/**
 * Takes the estimate as it is on the first render; a later change of the argument has no effect
 * until the screen is mounted anew.
 */
function useCountdown(seconds: number) {
  // A fixed end, computed once, keeps late ticks from adding up to a drift.
  const [end] = useState(() => Date.now() + seconds * 1000);
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  // A boolean, so that the effect runs again when the countdown ends and not at every tick.
  const isRunning = secondsLeft > 0;
  useEffect(() => {
    // An estimate of zero starts no timer. After a stay in another app the count can jump below
    // zero, say from 3 to -7 after ten seconds, so the tests ask for more than zero and not for a
    // change to exactly zero.
    if (!isRunning) return;
    // By the clock, as no timer runs while the customer is in another app.
    const timer = setInterval(() => setSecondsLeft(Math.round((end - Date.now()) / 1000)), 1000);
    return () => clearInterval(timer);
  }, [isRunning, end]);
  return secondsLeft;
}

const styles = StyleSheet.create({
  panel: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 25, padding: 25 },
  request: { ...text.subtitle.dark, textAlign: 'center' },
  divider: { ...separator, width: '85%', backgroundColor: color.special.disabledGrey },
  // As high with the time as with the spinner, so that nothing moves when it has run out.
  wait: { alignItems: 'center', gap: 10, minHeight: 130 },
  label: { ...text.body.primary.grey, textAlign: 'center' },
  time: { ...text.title.primary.dark, ...figures, textAlign: 'center' },
});
