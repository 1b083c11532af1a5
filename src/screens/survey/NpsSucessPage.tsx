/*
 * Thanks the customer for the survey and offers to rate the app in a store. The platform the app
 * runs on decides both the name on the button and the page it opens.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { Container } from '@/components/Container';
import { RadialGradientContainer } from '@/components/grounds/RadialGradientContainer';
import { opening } from '@/platform/otherApps/opening';
import { platformOS } from '@/platform/platformOS';
import { ownStorePage } from '@/shared/links/otherApps';
import { color, text } from '@/shared/theme/theme';

/**
 * Has to have an entry for each value of platformOS, or the button would read "Rate in undefined".
 */
const storeNames = { ios: 'App Store', android: 'Playstore' };

export function NpsSucessPage() {
  return (
    <RadialGradientContainer>
      <Container style={styles.screen}>
        <View style={styles.thanks}>
          <View style={styles.badge}>
            <images.rateIconDark height={55} />
          </View>
          <Text role="heading" style={styles.words}>
            Thanks for your feedback!
          </Text>
        </View>
        <NextPageButton
          text={`Rate in ${storeNames[platformOS]}`}
          width="70%"
          textonly
          onSubmit={() => opening.address(ownStorePage[platformOS])}
        />
      </Container>
    </RadialGradientContainer>
  );
}

/**
 * The transparent screen lets the gradient behind it show through. The badge is 55 + 2 × 25 = 105
 * high, so a radius of 55 rounds its sides completely.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: 'transparent' },
  thanks: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 25, padding: 25 },
  badge: { padding: 25, borderRadius: 55, backgroundColor: color.light },
  words: { ...text.title.tertiary.light, textAlign: 'center' },
});
