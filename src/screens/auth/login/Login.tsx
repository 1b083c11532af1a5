import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/assets/images/images';
import { Container } from '@/components/Container';
import { useDimensions } from '@/platform/display/dimensions';
import { splash } from '@/platform/display/splash';
import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';
import { ExtraOptions } from './ExtraOptions';
import { LoginCard } from './LoginCard';

/** The first screen: a card to log in with, over the bank's picture. */
export function Login() {
  const top = useSafeAreaInsets().top;
  // Its size is the window's, so that the keyboard doesn't squeeze it.
  const picture = [styles.picture, useDimensions()];
  useEffect(() => splash.hide(), []);

  return (
    <Container>
      <images.splashScreenPortrait style={picture} />
      <View style={[styles.logo, { top: Math.max(45, top + 15) }]}>
        <images.zavLogoWhite accessibilityLabel="ZAV" />
      </View>

      <KeyboardRoom contentStyle={styles.content}>
        <LoginCard />
        <ExtraOptions />
      </KeyboardRoom>
    </Container>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute' },
  logo: { position: 'absolute', left: 15 },
  content: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    alignSelf: 'center',
    width: '89%',
    paddingBottom: 30,
  },
});
