import { Pressable, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { useIsTextLarge } from '@/components/useIsTextLarge';
import { PopupModal } from '@/shared/overlays';
import { ACTIVE_OPACITY, card, text } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { selectChosenProduct } from '@/state/selectors/newAccount';
import { logWithSuffix } from '../logWithSuffix';
import { selectSigner } from '../selectSigner';
import { type AgreementEntry, agreementsOf } from './agreementCatalogue';
import type { AgreementDocument } from './agreementTexts';
import { Paragraph } from './Paragraph';

/** The agreements that come with the chosen product; each opens its text. */
export function AgreementCards() {
  const product = useAppSelector(selectChosenProduct);
  const width = useIsTextLarge() ? '100%' : '48%';

  return (
    <View style={styles.cards}>
      {agreementsOf(product?.code).map(agreement => (
        <Pressable
          key={agreement.code}
          role="button"
          onPress={() => showAgreementModal(agreement)}
          style={({ pressed }) => [styles.card, { width }, pressed && styles.pressed]}
        >
          <images.documentIcon width={30} height={30} />
          <Text style={styles.title}>{agreement.title}</Text>
        </Pressable>
      ))}
    </View>
  );
}

function showAgreementModal({ title, body, suffix }: AgreementEntry) {
  PopupModal.show({ header: title, body: <Agreement document={body} />, yesButtonText: 'Dismiss' });
  logWithSuffix('Open_Account_Show_Agreement', suffix);
}

// It follows the store, as it may be opened before the customer's details have come.
function Agreement({ document }: { readonly document: AgreementDocument }) {
  const signer = useAppSelector(selectSigner);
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
    paddingTop: 10,
    paddingBottom: 25,
  },
  card: {
    ...card.default,
    ...card.shadow,
    ...card.shape.roundedSquare,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 90,
  },
  pressed: { opacity: ACTIVE_OPACITY },
  title: { ...text.body.secondary.dark, flex: 1 },
});
