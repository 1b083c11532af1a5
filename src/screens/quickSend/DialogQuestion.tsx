import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogText } from '@/components/dialogs/DialogText';
import { color, separator, spacing } from '@/shared/theme/theme';

type Props = { readonly request: string; readonly children: ReactNode };

/** The body of Quick Send's dialogs: a sentence, a line, and what is to be read or filled in. */
export const DialogQuestion = ({ request, children }: Props) => (
  <View style={styles.body}>
    <DialogText>{request}</DialogText>
    <View style={styles.line} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  body: { gap: spacing.small },
  line: { ...separator, marginVertical: spacing.small, backgroundColor: color.special.lightGrey },
});
