/*
 * Draws the description of the pending transfer with a warning below it, and gives screen readers
 * both as a single label. Where there is nothing to describe, only the warning is drawn and the
 * label falls back to a general one.
 */
import { StyleSheet, Text } from 'react-native';
import { text } from '@/shared/theme/theme';
import { useAppStore } from '@/state/hooks';
import { describeTransfer } from './describeTransfer';

const note = 'Note: Once you press the Submit button, you CANNOT undo this payment.';

/** What the customer is about to send, as it was when the question was asked. */
export function TransferSummary() {
  // The store is read without subscribing to it, so a later change of the transfer does not by
  // itself redraw the text.
  const { getState } = useAppStore();
  const transfer = describeTransfer(getState());

  return (
    <Text
      accessible
      accessibilityLabel={transfer ? `${transfer.label}\n${note}` : 'Transaction Details'}
      style={styles.details}
    >
      {transfer?.text}
      <Text style={styles.note}>{`\n\n${note}`}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  details: { ...text.body.primary.dark, textAlign: 'center' },
  note: { ...text.body.secondary.dark, ...text.decoration.italic },
});
