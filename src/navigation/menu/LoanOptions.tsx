/*
 * Shows a fixed list of loan links as pressable rows, each with an icon in a disc and two lines of
 * words. A press dismisses the current popup, hands the link to the store and logs the press, in
 * this order. The component keeps no state: all that a row shows besides its icon comes from its
 * link.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { useAppTools } from '@/components/appTools';
import { Touchable } from '@/components/buttons/Touchable';
import { logEvent } from '@/shared/analytics/analytics';
import { type WebLink, webLinks } from '@/shared/links/webLinks';
import { PopupModal } from '@/shared/overlays';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, color, text } from '@/shared/theme/theme';
import { onHyperlinkPress } from '@/state/actions/webView/webView';

type LoanOption = { readonly icon: ImageComponent; readonly link: WebLink };

/**
 * The order here is the order on the screen. Each link's `primaryTitle` is also the React key of
 * its row, so no two may be the same.
 */
const loanOptions: readonly LoanOption[] = [
  { icon: images.autoLoanIcon, link: webLinks.autoLoan },
  { icon: images.mortgageIcon, link: webLinks.mortgageLoan },
  { icon: images.unsecuredIcon, link: webLinks.unsecuredLoan },
];

export function LoanOptions() {
  const { dispatch } = useAppTools();

  function open(link: WebLink) {
    PopupModal.Helpers.dismissModal();
    dispatch(onHyperlinkPress(link));
    // The event's name is built from the visible title: a title of `Car` would log
    // `Car_Link_Pressed`. Rewording a title therefore renames its event too.
    logEvent(`${link.primaryTitle}_Link_Pressed`);
  }

  return (
    <View style={styles.options}>
      {loanOptions.map(({ icon: Icon, link }) => (
        <Touchable
          key={link.primaryTitle}
          role="button"
          onPress={() => open(link)}
          activeOpacity={0.6}
          style={styles.option}
        >
          <View style={styles.disc}>
            <Icon width={24} height={24} />
          </View>
          <View style={styles.words}>
            <Text style={styles.title}>{link.primaryTitle}</Text>
            <Text style={text.body.tertiary.grey}>{link.secondaryTitle}</Text>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Half of this as radius makes the box a circle: 45 / 2 = 22.5. The icon of 24 leaves 10.5 free on
 * each side.
 */
const discSize = 45;

const styles = StyleSheet.create({
  options: { gap: 15 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderWidth: 1,
    borderColor: palette.grey.e0e0e0,
    borderRadius: CARD_BORDER_RADIUS,
  },
  disc: {
    width: discSize,
    height: discSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: discSize / 2,
    backgroundColor: color.special.lightGrey,
  },
  words: { flex: 1, marginLeft: 12 },
  title: { ...text.body.secondary.dark, ...text.decoration.bold },
});
