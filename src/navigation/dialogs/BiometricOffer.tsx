/*
 * Draws the body of a biometric offer: an optional picture, the sentence it is given and a fixed
 * hint that the choice can be changed later. Without a picture the text simply moves up, as
 * nothing is drawn in its place.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { getHeightPercentage } from '@/shared/theme/layout';
import { text } from '@/shared/theme/theme';

type Props = { readonly picture?: ImageComponent; readonly offer: string };

export function BiometricOffer({ picture: Picture, offer }: Props) {
  return (
    <View style={styles.offer}>
      {Picture && <Picture width={pictureSize} height={pictureSize} />}
      <Text style={styles.text}>{offer}</Text>
      <Text style={styles.hint}>
        You can enable or disable this at anytime in the Settings menu.
      </Text>
    </View>
  );
}

/**
 * Worked out once when the module loads and read only while drawing, which is why it may stand
 * below the component.
 */
const pictureSize = getHeightPercentage(60);

const styles = StyleSheet.create({
  offer: { alignItems: 'center', gap: getHeightPercentage(10) },
  text: { ...text.body.primary.dark, textAlign: 'center' },
  hint: { ...text.body.secondary.dark, ...text.decoration.italic, textAlign: 'center' },
});
