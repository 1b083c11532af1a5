/*
 * Lays out a product's tooltip and, below a separator, its benefits as a bulleted list, from
 * nothing but the product it is given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Separator';
import { text } from '@/shared/theme/theme';
import type { NewAccountProduct } from '@/shared/types/newAccount';

/** What the bank says of a product, as the body of a dialog. */
export function ProductDetails({ product }: { readonly product: NewAccountProduct }) {
  // A benefit's text is its key, so a product must not list the same one twice. The bullets are
  // hidden from screen readers, which would otherwise announce the sign before each benefit.
  return (
    <>
      <Text style={text.body.secondary.dark}>{product.tooltip}</Text>
      <Separator marginBottom={21} />
      <View style={styles.benefits}>
        {product.benefits.map(benefit => (
          <View key={benefit} style={styles.benefit}>
            <Text aria-hidden style={styles.bullet}>
              ⬤
            </Text>
            <Text style={styles.words}>{benefit}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  benefits: { gap: 10 },
  benefit: { flexDirection: 'row', gap: 10 },
  bullet: { ...text.body.secondary.dark, fontSize: 6 },
  words: { ...text.body.secondary.dark, flex: 1 },
});
