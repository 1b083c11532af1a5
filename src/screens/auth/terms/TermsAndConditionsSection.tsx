import { StyleSheet, Text, View } from 'react-native';
import { Hyperlink } from '@/components/Hyperlink';
import { getHeightPercentage, getWidthPercentage } from '@/shared/theme/layout';
import { text } from '@/shared/theme/theme';
import type { TermsSection } from '@/shared/types/auth';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import { useAppDispatch } from '@/state/hooks';
import { type Paragraph, readParagraph } from './paragraph';

export function TermsAndConditionsSection({ section }: { readonly section: TermsSection }) {
  return (
    <>
      <Text role="heading" style={styles.title}>
        {section.sectionTitle}
      </Text>
      {section.content.map((line, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same line may stand there twice.
        <ParagraphText key={position} paragraph={readParagraph(line)} />
      ))}
    </>
  );
}

function ParagraphText({ paragraph }: { readonly paragraph: Paragraph }) {
  const { level, link, isItalic } = paragraph;
  return (
    <View style={[styles.paragraph, { paddingLeft: getWidthPercentage(indents[level] ?? 0) }]}>
      {level > 0 && (
        <Text aria-hidden style={styles.bullet}>
          •
        </Text>
      )}
      <Text style={[styles.text, isItalic && text.decoration.italic]}>
        {paragraph.text}
        {link && <Link {...link} />}
        {link?.textAfter}
      </Text>
    </View>
  );
}

function Link({ text: words, address }: NonNullable<Paragraph['link']>) {
  const dispatch = useAppDispatch();
  const page = {
    primaryTitle: 'ZAV Online',
    secondaryTitle: 'Access Your Account Online',
    link: address,
  };
  return <Hyperlink linkText={words} onPress={() => dispatch(onHyperlinkPress(page))} />;
}

const indents = [0, 15, 45, 65];

const styles = StyleSheet.create({
  title: {
    ...text.body.primary.light,
    ...text.decoration.bold,
    marginTop: getHeightPercentage(15),
  },
  paragraph: { flexDirection: 'row', marginTop: getHeightPercentage(8) },
  bullet: { ...text.body.secondary.light, width: 15 },
  text: { ...text.body.secondary.light, flex: 1 },
});
