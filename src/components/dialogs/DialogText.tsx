import { StyleSheet, Text } from 'react-native';
import type { TextRun } from '@/shared/overlays';
import { spellBankName } from '@/shared/texts/strings';
import { text } from '@/shared/theme/theme';

type Props = { readonly children: string | readonly TextRun[] };

/** A dialog's message. A plain one is read aloud with the bank's short name spelled. */
export function DialogText({ children }: Props) {
  if (typeof children === 'string') {
    return (
      <Text accessibilityLabel={spellBankName(children)} style={styles.text}>
        {children}
      </Text>
    );
  }
  return (
    <Text style={styles.text}>
      {children.map(run =>
        typeof run === 'string' ? (
          run
        ) : (
          <Text key={run.bold} style={text.decoration.bold}>
            {run.bold}
          </Text>
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...text.body.primary.dark, textAlign: 'center' },
});
