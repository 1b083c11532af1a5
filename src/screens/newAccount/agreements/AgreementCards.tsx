/*
 * Shows a card for each agreement that goes with the chosen product, and opens the agreement's
 * text in a dialog when its card is pressed. The cards come from `agreementsOf`, which joins the
 * general agreements with the product's own. The dialog's body is a component rather than finished
 * text: it reads the signer from the store itself and hands the details to `Paragraph`, which puts
 * them into the lines.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { PopupModal } from '@/shared/overlays';
import { card, text } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { selectChosenProduct } from '@/state/selectors/newAccount';
import { logWithSuffix } from '../logWithSuffix';
import { selectSigner } from '../selectSigner';
import { type AgreementEntry, agreementsOf } from './agreementCatalogue';
import type { AgreementDocument } from './agreementTexts';
import { Paragraph } from './Paragraph';

/** The agreements that come with the chosen product; each opens its text. */
export function AgreementCards() {
  // May be undefined, in which case the general agreements are still shown.
  const product = useAppSelector(selectChosenProduct);
  // Two cards of 48% share a row and leave a gap of 4% between them; with large text each card
  // takes a row of its own, so that its title has room.
  const width = useIsTextLarge() ? '100%' : '48%';

  return (
    <View style={styles.cards}>
      {agreementsOf(product?.code).map(agreement => (
        <Touchable
          key={agreement.code}
          role="button"
          onPress={() => showAgreementModal(agreement)}
          style={[styles.card, { width }]}
        >
          <images.documentIcon width={30} height={30} />
          <Text style={styles.title}>{agreement.title}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Runs outside React's rendering, so it can't use hooks to read the signer; that is left to
 * `Agreement`, which is rendered within the dialog.
 */
function showAgreementModal({ title, body, suffix }: AgreementEntry) {
  PopupModal.show({ header: title, body: <Agreement document={body} />, yesButtonText: 'Dismiss' });
  logWithSuffix('Open_Account_Show_Agreement', suffix);
}

// It follows the store, as it may be opened before the customer's details have come.
function Agreement({ document }: { readonly document: AgreementDocument }) {
  // The subscription lasts as long as the dialog is open, so names and address fill in when they
  // reach the store. Passing them in from the card would freeze them at the moment of the press.
  const signer = useAppSelector(selectSigner);
  // The first line of a section serves as its key, so sections need at least one line, and no two
  // sections of a document may begin with the same one.
  return document.sections.map(section => (
    <Paragraph key={section.content[0]} section={section} insertionDictionary={signer} />
  ));
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 15,
    paddingBottom: 25,
  },
  card: {
    ...card.raised,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 90,
  },
  title: { ...text.body.secondary.dark, flex: 1 },
});
