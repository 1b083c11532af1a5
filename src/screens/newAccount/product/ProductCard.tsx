/*
 * Draws one product as a card to choose, with a link that opens its details in a dialog. A press
 * on the card, on the radio within it or on Select in the dialog leads to the same `onSelect`. The
 * card doesn't remember the choice: the parent tells it through `isSelected`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/components/buttons/Pressable';
import { Touchable } from '@/components/buttons/Touchable';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { PopupModal } from '@/shared/overlays';
import { card, HITSLOP, text } from '@/shared/theme/theme';
import type { NewAccountProduct } from '@/shared/types/newAccount';
import { logWithSuffix } from '../logWithSuffix';
import { ProductDetails } from './ProductDetails';
import { productCodeMapping, rewordedToolTips } from './products';

type Props = {
  readonly product: NewAccountProduct;
  readonly isSelected: boolean;
  readonly onSelect: () => void;
};

/** The choice and "More Details" stand side by side, so that a screen reader finds both. */
export function ProductCard({ product, isSelected, onSelect }: Props) {
  const isTextLarge = useIsTextLarge();
  // Undefined for a code without a reworded text, such as 'rapid-deposit'; the card then shows the
  // name alone.
  const summary = rewordedToolTips[product.code];

  // The event counts the opening of the dialog, whichever button the customer presses afterwards.
  function seeMoreDetailsModal() {
    PopupModal.show({
      header: product.name,
      body: <ProductDetails product={product} />,
      yesButtonText: 'Select',
      yesButtonAction: onSelect,
      noButtonText: 'Dismiss',
    });
    logWithSuffix('Open_Account_Type_More_Details', productCodeMapping[product.code]);
  }

  // The outer press area serves touch alone: it is neither a single accessible element, which
  // would swallow the two controls inside, nor a stop for the keyboard. That is why the inner
  // radio repeats `onSelect`.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onSelect}
      style={[styles.card, isSelected && card.selected]}
    >
      <View style={isTextLarge ? styles.column : styles.row}>
        <Pressable
          role="radio"
          aria-checked={isSelected}
          onPress={onSelect}
          style={!isTextLarge && styles.choice}
        >
          <Text style={card.text.primary}>{product.name}</Text>
          {summary && <Text style={text.body.tertiary.grey}>{summary}</Text>}
        </Pressable>
        <Touchable
          role="button"
          aria-label={`More Details about ${product.name}`}
          hitSlop={HITSLOP}
          onPress={seeMoreDetailsModal}
          style={styles.link}
        >
          <Text style={text.body.tertiary.special.blue}>More Details</Text>
        </Touchable>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...card.raised,
    borderWidth: 1,
    marginVertical: 6,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  column: { gap: 10 },
  choice: { flex: 1 },
  link: { paddingVertical: 5 },
});
