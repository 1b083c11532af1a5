/*
 * Draws the send button and its disclaimer. Nothing is sent from here: the button calls the
 * handler it is given and is disabled while the device is offline, and the texts vary with the
 * credit and with the kind of account that pays.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import type { PressHandler } from '@/components/buttons/useSinglePress';
import { isCard } from '@/shared/products/accounts';
import { pageFoot, text } from '@/shared/theme/theme';
import type { TopUp } from '@/shared/types/payments';
import { useIsOffline } from '@/state/hooks';
import { formatWholeCredit } from './summaries';

/**
 * Asks for a complete top-up, so the caller can draw this only after all three choices are made.
 */
type Props = { readonly topUp: TopUp; readonly onSend: PressHandler };

export function SendArea({ topUp: { source, credit }, onSend }: Props) {
  const isOffline = useIsOffline();
  // Completes the last line of the disclaimer, as in 'Check your bank account'.
  const kind = isCard(source) ? 'credit card' : 'bank';
  return (
    <View style={styles.area}>
      <Button
        deliberate
        text="Send"
        size="large"
        width="100%"
        disabled={isOffline}
        onPress={onSend}
      />
      <View>
        <Text style={[styles.line, text.decoration.bold]}>
          Disclaimer: Once submitted, the transaction CANNOT be undone.
        </Text>
        <Text style={styles.line}>
          {`Only ${formatWholeCredit(credit)} will be delivered to the number selected.`}
        </Text>
        <Text style={styles.line}>
          {`Check your ${kind} account if the top-up doesn't appear. Funds will be returned if not immediately received.`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    ...pageFoot,
    gap: 10,
    paddingVertical: 15,
  },
  line: { ...text.body.tertiary.dark, textAlign: 'center' },
});
