import { Text } from 'react-native';
import { text, color as themeColor } from '@/shared/theme/theme';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import { useAppDispatch } from '@/state/hooks';
import { usePress } from '../buttons/Pressable';

type Props = {
  readonly beforeText?: string;
  readonly linkText: string;
  readonly afterText?: string;
  readonly color?: string;
} & ({ readonly link: string } | { readonly onPress: () => void });

/** Bold words that open a web page or do what `onPress` says. Within a text they share its style. */
export function Hyperlink(props: Props) {
  const { beforeText, linkText, afterText, color = themeColor.special.yellow } = props;
  const dispatch = useAppDispatch();

  const follow = usePress(() => {
    if ('onPress' in props) props.onPress();
    else dispatch(onHyperlinkPress({ link: props.link }));
  });

  return (
    <Text>
      {beforeText}
      <Text
        role="link"
        suppressHighlighting
        onPress={follow}
        style={[text.decoration.bold, { color }]}
      >
        {linkText}
      </Text>
      {afterText}
    </Text>
  );
}
