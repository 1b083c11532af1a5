/*
 * Shows a card with a preview picture on the left and a short text on the right, either of which
 * starts the same video. Both presses end in one function that opens the web link and logs which
 * of the two was used. The play triangle is drawn once as a vector and scaled for both places.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Polygon, Svg } from 'react-native-svg';
import { images } from '@/assets/images/images';
import { Pressable } from '@/components/buttons/Pressable';
import { logEvent } from '@/shared/analytics/analytics';
import { webLinks } from '@/shared/links/webLinks';
import { CARD_BORDER_RADIUS, card, color, HITSLOP, spacing, text } from '@/shared/theme/theme';
import { showWebLink } from '@/state/actions/webView/webView';
import { useAppDispatch } from '@/state/hooks';

/** Offers the video that explains both kinds of token. */
export function TokenVideoCard() {
  const dispatch = useAppDispatch();

  // The source ends up in the event name, so "Link" logs Sign_Up_Select_Token_Play_Video_Link.
  // Another spelling would start a separate event.
  function play(source: 'Button' | 'Link') {
    dispatch(showWebLink(webLinks.rsaVideoLink));
    logEvent(`Sign_Up_Select_Token_Play_Video_${source}`);
  }

  return (
    <View style={styles.card}>
      <View style={styles.preview}>
        <images.rsaVideoImagePreview style={StyleSheet.absoluteFill} />
        <Pressable
          role="button"
          aria-label="Video about security tokens"
          onPress={() => play('Button')}
          style={styles.shade}
        >
          <View style={styles.playButton}>
            <PlayTriangle size={0.45 * playButtonSize} />
          </View>
        </Pressable>
      </View>
      <View style={styles.words}>
        <Text style={card.text.primary}>What is a RSA Token?</Text>
        <Text style={text.body.tertiary.dark}>
          This video will explain the two types of tokens that are available to you.
        </Text>
        <Pressable role="link" hitSlop={HITSLOP} onPress={() => play('Link')} style={styles.link}>
          <Text style={styles.linkText}>Play Video</Text>
          <PlayTriangle size={10} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Drawn on a grid of 10 by 10 and scaled to the size asked for. At 22.5, from 0.45 × 50, one unit
 * is 2.25, so the triangle begins 4.5 from the left edge and its tip touches the right one.
 */
function PlayTriangle({ size }: { readonly size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 10 10">
      <Polygon points="2,0 10,5 2,10" fill={color.special.darkBlue} />
    </Svg>
  );
}

/**
 * Sets the button's width and height, its radius of 25 and the size of the triangle, so these keep
 * their proportions when it changes.
 */
const playButtonSize = 50;

/**
 * The preview has no height of its own: the row stretches it to that of the words beside it. Its
 * hidden overflow and left corner radii cut the picture, which fills it absolutely, to the shape
 * of the card.
 */
const styles = StyleSheet.create({
  card: {
    ...card.shape.roundedSquare,
    ...card.shadow,
    flexDirection: 'row',
    marginBottom: spacing.xlarge,
    backgroundColor: color.light,
  },
  preview: {
    width: '34%',
    overflow: 'hidden',
    borderTopLeftRadius: CARD_BORDER_RADIUS,
    borderBottomLeftRadius: CARD_BORDER_RADIUS,
  },
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.special.frenchBlue,
  },
  playButton: {
    width: playButtonSize,
    height: playButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: playButtonSize / 2,
    backgroundColor: color.light,
  },
  words: { flex: 1, gap: 4, padding: 12 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 24 },
  linkText: { ...text.body.tertiary.special.blue, flexShrink: 1 },
});
