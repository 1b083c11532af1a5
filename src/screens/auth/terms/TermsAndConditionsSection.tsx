import { StyleSheet, Text } from 'react-native';
import { ParagraphText } from '@/components/text/ParagraphText';
import { getHeightPercentage } from '@/shared/theme/layout';
import { text } from '@/shared/theme/theme';
import type { TermsSection } from '@/shared/types/auth';
import { readParagraph } from './readParagraph';

export function TermsAndConditionsSection({ section }: { readonly section: TermsSection }) {
  return (
    <>
      <Text role="heading" style={styles.title}>
        {section.sectionTitle}
      </Text>
      {section.content.map((line, position) => (
        <ParagraphText
          // biome-ignore lint/suspicious/noArrayIndexKey: the same line may stand there twice.
          key={position}
          paragraph={readParagraph(line)}
          linkLabel="Please view the Z-A-V Electronic Services Agreement and Terms and Conditions"
          style={styles.paragraph}
          textStyle={text.body.secondary.light}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    ...text.body.primary.light,
    ...text.decoration.bold,
    marginTop: getHeightPercentage(15),
  },
  paragraph: { marginTop: getHeightPercentage(8) },
});
