/*
 * Renders a section of an agreement: its title, if it has one, and then its lines as paragraphs.
 * Each line is still in its marked form when it arrives; `readAgreementLine` fills in the
 * customer's details and turns the marks into a level, a link and a style for `ParagraphText` to
 * draw.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ParagraphText } from '@/components/text/ParagraphText';
import { PopupModal } from '@/shared/overlays';
import { getWidthPercentage } from '@/shared/theme/layout';
import { color, spacing, text } from '@/shared/theme/theme';
import type { AgreementSection } from './agreementTexts';
import { type InsertionDictionary, readAgreementLine } from './readAgreementLine';

type Props = {
  readonly section: AgreementSection;
  /**
   * A detail that is missing leaves a blank in the text, so this may be incomplete while the
   * details are still loading.
   */
  readonly insertionDictionary: InsertionDictionary;
};

/** One section of an agreement, in its dialog. */
export function Paragraph({ section: { sectionTitle, content }, insertionDictionary }: Props) {
  // Decides two things together: whether the heading is drawn, and whether the paragraphs are set
  // in from the left beneath it.
  const hasTitle = sectionTitle !== '';
  // Paragraphs are keyed by the line before it is filled in, so a paragraph keeps its identity
  // when the details arrive. It also means that a section can't hold the same line twice.
  return (
    <View style={styles.section}>
      {hasTitle && (
        <Text role="heading" style={styles.title}>
          {sectionTitle}
        </Text>
      )}
      {content.map(line => (
        <ParagraphText
          key={line}
          paragraph={readAgreementLine(line, insertionDictionary)}
          style={[styles.paragraph, hasTitle && styles.underTitle]}
          textStyle={styles.sentence}
          linkColor={color.dark}
          onLeave={PopupModal.Helpers.dismissModal}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: spacing.small },
  title: { ...text.body.primary.dark, ...text.decoration.bold, paddingBottom: spacing.large },
  paragraph: { paddingBottom: spacing.large },
  underTitle: { marginLeft: getWidthPercentage(15) },
  // Not justified: in a dialog's narrow lines that tears the words apart.
  sentence: { ...text.body.primary.dark, lineHeight: 25 },
});
