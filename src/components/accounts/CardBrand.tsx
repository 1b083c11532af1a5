/*
 * Looks up a card's details by its type and product name, then lays out the logo, if there is one,
 * beside the name those details give.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { getCardDetails } from '@/shared/products/cards';
import { card } from '@/shared/theme/theme';
import { SelectableText } from '../text/SelectableText';

type Props = { readonly cardType: string; readonly productName: string };

/** A credit card's logo and the short name of its product. */
export function CardBrand({ cardType, productName }: Props) {
  const details = getCardDetails(cardType, productName);
  // `details.logo` is a key into `images`, not an image; without one the row holds the name alone.
  const Logo = details.logo && images[details.logo];

  return (
    <View style={styles.row}>
      {Logo && <Logo {...details.logoStyle} accessibilityLabel={cardType} />}
      <SelectableText style={styles.name}>{details.productName}</SelectableText>
    </View>
  );
}

/**
 * The name may shrink and the row may wrap, so a long name stays within the card.
 */
const styles = StyleSheet.create({
  name: { ...card.text.primary, flexShrink: 1, minWidth: 0 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
