import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { usePageFoot } from '@/components/buttons/usePageFoot';
import { Container } from '@/components/Container';
import { Gradient } from '@/components/grounds/Gradient';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { useHeaderHeight } from '@/components/useHeaderHeight';
import { announce } from '@/platform/display/announce';
import { useDimensions } from '@/platform/display/dimensions';
import { liveRegion } from '@/platform/display/liveRegion';
import { useTextScale } from '@/platform/display/useTextScale';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { numberWithCommas } from '@/shared/money/money';
import type { QuickAction } from '@/shared/products/moneyRequests';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { color, figures, PAGE_MARGIN, text } from '@/shared/theme/theme';
import { forgetMessages } from '@/state/actions/global/forgetMessages';
import { selectTransferSum } from '@/state/actions/transfers/transfer';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { quickActions } from '../quickActions';
import { Keypad } from './Keypad';
import { amountProblem, type KeypadKey, typeAmount } from './typeAmount';

const choices: readonly QuickAction[] = ['QUICK_REQUEST', 'QUICK_SEND'];

/** Quick Send's first step: how much, and whether it is sent or asked for. */
export function QuickSendAmount() {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useTypedAmount();
  const currency = useAppSelector(state => state.quickSend.quickSendAccount?.currency ?? '');
  const marginTop = useHeaderHeight();
  const isTextLarge = useIsTextLarge();
  const foot = usePageFoot();
  const problem = amountProblem(typed);

  function type(key: KeypadKey) {
    // The last message lies over the buttons.
    dispatch(forgetMessages());
    setTyped(before => typeAmount(before, key));
  }

  function goOn(quickAction: QuickAction) {
    if (router.getCurrentRoute() !== sceneNames.QUICK_SEND_AMOUNT) return;
    dispatch(selectTransferSum(Number(typed), currency));
    router.push(sceneNames.QUICK_SEND_RECIPIENTS, { quickAction });
    logEvent(`${quickAction}_Btn_Amount_Page`);
  }

  return (
    <Container>
      <Gradient style={StyleSheet.absoluteFill} />
      <ScrollView
        style={{ marginTop }}
        contentContainerStyle={[styles.content, { paddingBottom: foot.margin }]}
        bounces={false}
      >
        <Amount shown={numberWithCommas(typed)} isTooLarge={problem === 'tooLarge'} />
        <Keypad onKey={type} />
        <View style={[styles.buttons, isTextLarge && styles.stacked]}>
          {choices.map(quickAction => (
            <Button
              key={quickAction}
              text={quickActions[quickAction].verb}
              width={isTextLarge ? '100%' : undefined}
              size={foot.size}
              disabled={problem !== undefined}
              containerStyle={problem && styles.waiting}
              onPress={() => goOn(quickAction)}
            />
          ))}
        </View>
      </ScrollView>
    </Container>
  );
}

/** It starts anew when the transfer is forgotten, as after a receipt. */
function useTypedAmount() {
  const [typed, setTyped] = useState('0');
  const hasAmount = useAppSelector(state => state.transfer.amount > 0);
  const [hadAmount, setHadAmount] = useState(hasAmount);
  if (hasAmount !== hadAmount) {
    setHadAmount(hasAmount);
    if (!hasAmount) setTyped('0');
  }
  return [typed, setTyped] as const;
}

const digitWidth = 0.6;

/** As large as the line allows, so the system's text size has nothing to add. */
function Amount({ shown, isTooLarge }: { readonly shown: string; readonly isTooLarge: boolean }) {
  const fitting = (useDimensions().width - 2 * PAGE_MARGIN) / ((shown.length + 1) * digitWidth);
  const fontSize = Math.max(28, Math.min(64, fitting)) / useTextScale();
  const problem = isTooLarge ? 'This amount is too large.' : undefined;
  useEffect(() => announce(problem), [problem]);

  return (
    <View {...liveRegion} style={styles.place}>
      <Text
        testID={accessibilityLabels.quickSend.amountPage.amount}
        style={[styles.amount, { fontSize }]}
      >
        <Text style={{ fontSize: fontSize / 2 }}>$</Text>
        {shown}
      </Text>
      {problem && <Text style={styles.problem}>{problem}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: PAGE_MARGIN, padding: PAGE_MARGIN },
  place: { flexGrow: 1, justifyContent: 'center' },
  amount: { ...figures, color: color.light, textAlign: 'center' },
  problem: { ...text.body.secondary.light, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 15 },
  stacked: { flexDirection: 'column' },
  waiting: { backgroundColor: `${color.light}33`, borderColor: 'transparent' },
});
