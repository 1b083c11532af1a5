/*
 * Offers two ways into the bank as cards, and each press both acts and logs an analytics event.
 * Existing customers go on to the onboarding scene inside the app. New ones are shown a web link,
 * which goes through the store rather than the router. Both cards are drawn by the same small
 * component, which leaves the pressing to TouchableCard.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { webLinks } from '@/shared/links/webLinks';
import { card, PAGE_MARGIN, spacing } from '@/shared/theme/theme';
import { showWebLink } from '@/state/actions/webView/webView';
import { useAppDispatch } from '@/state/hooks';
import { SignUpGround } from '../frame/SignUpGround';
import { TouchableCard } from './TouchableCard';

/** The bank's customers sign up in the app; everybody else opens an account on its website first. */
export function SignUpOptions() {
  const dispatch = useAppDispatch();

  function signUp() {
    router.push(sceneNames.SIGN_UP_ONBOARDING);
    logEvent('Sign_Up_Init_New_Online_User');
  }

  // No scene is pushed here: the link is handed to the store by an action, hence the dispatch that
  // signUp does without.
  function openAccount() {
    dispatch(showWebLink(webLinks.signUpNewUser));
    logEvent('Sign_Up_Init_New_ZAV_Customer_Link');
  }

  return (
    <SignUpGround showBackgroundGraphics>
      <ScrollView contentContainerStyle={styles.options}>
        <Option
          image={images.signUp.mobileBanking}
          heading="Sign Up for Mobile Banking"
          text="Existing Customer"
          onPress={signUp}
        />
        <Option
          image={images.signUp.newBankAccountLightBlue}
          heading="Open ZAV Account"
          text="New Customer"
          onPress={openAccount}
        />
      </ScrollView>
    </SignUpGround>
  );
}

type OptionProps = {
  /**
   * A component to be drawn, not a source for an Image.
   */
  readonly image: ImageComponent;
  readonly heading: string;
  readonly text: string;
  readonly onPress: () => void;
};

/**
 * The picture is renamed with a capital because JSX takes a lower-case tag for a built-in element.
 * No label is passed to the card, so heading and text together serve as its name.
 */
function Option({ image: Picture, heading, text, onPress }: OptionProps) {
  return (
    <TouchableCard onPress={onPress} style={styles.option}>
      <Picture width={60} height={60} />
      <View style={styles.words}>
        <Text style={card.text.primary}>{heading}</Text>
        <Text style={card.text.tertiary}>{text}</Text>
      </View>
    </TouchableCard>
  );
}

/**
 * The words take all the width the 60-wide picture leaves, so a long heading wraps instead of
 * running off the card.
 */
const styles = StyleSheet.create({
  options: { gap: spacing.large, padding: PAGE_MARGIN },
  option: { flexDirection: 'row', paddingVertical: 25 },
  words: { flex: 1, gap: 4 },
});
