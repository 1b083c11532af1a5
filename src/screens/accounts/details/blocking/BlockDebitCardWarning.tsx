/*
 * Forms the body of the question asked before a debit card is blocked: what is about to happen,
 * what goes on working, and what undoing it takes. The ending arrives already cut and is set into
 * the texts as given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { text } from '@/shared/theme/theme';

/** What blocking does and doesn't do. `card` is the end of its number. */
export function BlockDebitCardWarning({ card }: { readonly card: string }) {
  return (
    <View style={styles.warning}>
      <Text style={styles.text}>
        {`Are you sure you want to TEMPORARILY BLOCK Visa Debit Card ending with ${card}?`}
      </Text>
      <Text style={styles.note}>
        {`This savings account is linked to card ending ${card}. Blocking it will prevent ATM withdrawals, POS transactions, and online purchases (except pending transactions and subscription fees). Account-related activities like transfers, bill payments, and top-ups will remain unaffected.`}
      </Text>
      <Text style={styles.note}>Your RSA token is required to unblock the card.</Text>
    </View>
  );
}

/**
 * Without "as const" textAlign would widen to string, which a text style doesn't accept.
 */
const centred = { ...text.body.primary.dark, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  warning: { gap: 15 },
  text: centred,
  note: { ...centred, ...text.body.secondary.dark, ...text.decoration.italic },
});
