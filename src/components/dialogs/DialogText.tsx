import { StyleSheet, Text } from 'react-native';
import { spellMasks } from '@/shared/texts/masks';
import type { RichText } from '@/shared/texts/RichText';
import { spellBankName } from '@/shared/texts/strings';
import { text } from '@/shared/theme/theme';
import { TextRuns } from '../text/TextRuns';

type Props = { readonly children: RichText };

/** A dialog's message. A plain one is read aloud with the bank's short name and account numbers spelled. */
export function DialogText({ children }: Props) {
  if (typeof children === 'string') {
    return (
      <Text accessibilityLabel={spellMasks(spellBankName(children))} style={styles.text}>
        {children}
      </Text>
    );
  }
  return (
    <Text style={styles.text}>
      <TextRuns>{children}</TextRuns>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...text.body.primary.dark, textAlign: 'center' },
});
