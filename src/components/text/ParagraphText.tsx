import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { MarkedParagraph } from '@/shared/texts/paragraph';
import { getWidthPercentage } from '@/shared/theme/layout';
import { text } from '@/shared/theme/theme';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import { useAppDispatch } from '@/state/hooks';
import { Hyperlink } from './Hyperlink';

type Props = {
  readonly paragraph: MarkedParagraph;
  readonly style: StyleProp<ViewStyle>;
  readonly textStyle: TextStyle;
  readonly linkColor?: string;
  /** Said before the words of a paragraph that holds a link. */
  readonly linkLabel?: string;
  /** Runs before a link's page opens. */
  readonly onLeave?: () => void;
};

/** One paragraph of a legal text, with its bullet and its link. */
export function ParagraphText(props: Props) {
  const { paragraph, style, textStyle, linkColor, linkLabel, onLeave } = props;
  const { level, link, isItalic } = paragraph;
  const dispatch = useAppDispatch();

  function open(address: string) {
    onLeave?.();
    dispatch(onHyperlinkPress({ primaryTitle: 'ZAV Online', link: address }));
  }

  return (
    <View style={[styles.row, style, { paddingLeft: getWidthPercentage(indents[level] ?? 0) }]}>
      {level > 0 && (
        <Text aria-hidden style={[textStyle, styles.bullet]}>
          •
        </Text>
      )}
      <Text
        accessibilityLabel={
          link && linkLabel && `${linkLabel}. ${paragraph.text}${link.text}${link.textAfter}`
        }
        style={[textStyle, styles.words, isItalic && text.decoration.italic]}
      >
        {paragraph.text}
        {link?.address ? (
          <Hyperlink linkText={link.text} color={linkColor} onPress={() => open(link.address)} />
        ) : (
          link && <Text style={text.decoration.bold}>{link.text}</Text>
        )}
        {link?.textAfter}
      </Text>
    </View>
  );
}

const indents = [0, 15, 45, 65];

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bullet: { minWidth: 15, paddingRight: 5 },
  words: { flex: 1 },
});
