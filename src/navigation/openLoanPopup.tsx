import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { images } from '../assets/images/images';
import { logEvent } from '../shared/analytics';
import { PopupModal } from '../shared/overlays';
import { CARD_BORDER_RADIUS, color, text } from '../shared/theme';
import { webLinks } from '../shared/webLinks';
import { onHyperlinkPress } from '../state/actions/webView/webView';
import type { AppDispatch } from '../state/thunk';

const loanOptions = [
  { icon: images.autoLoanIcon, page: webLinks.autoLoan },
  { icon: images.mortgageIcon, page: webLinks.mortgageLoan },
  { icon: images.unsecuredIcon, page: webLinks.unsecuredLoan },
];

/** Lets the customer choose the kind of loan to apply for. */
export function openLoanPopup() {
  PopupModal.show({
    icon: images.digitalLoanIcon,
    header: 'Select The Loan For You',
    body: <LoanOptions />,
    yesButtonText: 'DISMISS',
  });
}

function LoanOptions() {
  const dispatch = useDispatch<AppDispatch>();

  return (
    <View style={styles.options}>
      {loanOptions.map(({ icon: Icon, page }) => (
        <Pressable
          key={page.link}
          role="link"
          onPress={() => {
            PopupModal.Helpers.dismissModal();
            dispatch(onHyperlinkPress(page));
            logEvent(`${page.primaryTitle}_Link_Pressed`);
          }}
          style={({ pressed }) => [styles.option, pressed && styles.pressed]}
        >
          <View style={styles.disc}>
            <Icon width={26} height={26} />
          </View>
          <View style={styles.words}>
            <Text style={[text.body.primary.dark, text.decoration.bold]}>{page.primaryTitle}</Text>
            <Text style={styles.subtitle}>{page.secondaryTitle}</Text>
          </View>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { alignSelf: 'stretch', gap: 15 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: CARD_BORDER_RADIUS,
    borderColor: color.special.lightGrey,
  },
  pressed: { opacity: 0.6 },
  disc: {
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22.5,
    backgroundColor: color.special.lightGrey,
  },
  words: { flex: 1 },
  subtitle: { ...text.body.secondary.dark, color: text.caption.primary.grey.color },
});
