/*
 * Three help texts for signing up, each drawn as a centred column of sentences and, where useful,
 * pictures. They take no props and hold no state, so a dialog can use them directly as its body.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { DialogText } from '@/components/dialogs/DialogText';
import { color, text } from '@/shared/theme/theme';

/** Where a debit card's number stands. */
export function CardNumberHelp() {
  // The sentence is split so that parts of it can be bold. The spaces between words stand inside
  // the pieces, as at the start of " Debit Card", and must be kept when the wording changes. The
  // picture widths are shares of the column, so they follow the width of the dialog.
  return (
    <View style={styles.help}>
      <DialogText>
        {[
          'Your 16-digit card number is located on the face of your',
          { bold: ' Debit Card' },
          '. Please enter the',
          { bold: ' last four (4) digits.' },
        ]}
      </DialogText>
      <View style={styles.line} />
      <images.visaDebitCard width="65%" />
      <Text style={styles.caption}>Visa Debit Card</Text>
      <images.lumioCardPicture width="65%" />
      <Text style={styles.caption}>Lumio Card</Text>
    </View>
  );
}

/** Where a hard token's serial number stands. */
export function SerialNumberHelp() {
  return (
    <View style={styles.help}>
      <DialogText>
        {['You can find the serial number at the back of your Security hard token.']}
      </DialogText>
      <images.hardTokenBack width="80%" />
    </View>
  );
}

/** How a card without a PIN gets one. */
export function PinningHelp() {
  // The second text matters to the flow: the PIN is assigned outside the app, and the customer has
  // to submit the card number again on coming back.
  return (
    <View style={styles.help}>
      <DialogText>
        {[
          'It appears your ZAV Debit Card does not have a PIN. You will be redirected to our website to assign one to your debit card.',
        ]}
      </DialogText>
      <Text style={styles.afterwards}>
        When finished, return to the app and submit the card number again to continue with the
        process.
      </Text>
    </View>
  );
}

/**
 * The column centres its children, which would leave the empty line with no width at all;
 * `alignSelf: 'stretch'` is what makes it visible.
 */
const styles = StyleSheet.create({
  help: { alignItems: 'center', gap: 10 },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: color.special.lightGrey },
  afterwards: { ...text.body.secondary.dark, ...text.decoration.italic, textAlign: 'center' },
  caption: text.body.secondary.dark,
});
