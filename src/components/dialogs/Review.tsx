import { StyleSheet, Text, View } from 'react-native';
import type { RichText } from '@/shared/texts/RichText';
import { spacing, text } from '@/shared/theme/theme';
import { Separator } from '../Separator';
import { DialogText } from './DialogText';

type Props = {
  /** Paragraphs of lines, with a rule between them. */
  readonly paragraphs: readonly (readonly RichText[])[];
  readonly note: string;
};

/** A dialog's body: what the customer is about to order, and a note on what follows from it. */
export function Review({ paragraphs, note }: Props) {
  return (
    <>
      {Object.entries(paragraphs).map(([place, lines]) => (
        <View key={place}>
          {place !== '0' && <Separator marginVertical={spacing.medium} />}
          {Object.entries(lines).map(([row, line]) => (
            <DialogText key={row}>{line}</DialogText>
          ))}
        </View>
      ))}
      <Text style={styles.note}>{note}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  note: {
    ...text.body.secondary.dark,
    ...text.decoration.italic,
    marginTop: spacing.xlarge,
    textAlign: 'center',
  },
});
