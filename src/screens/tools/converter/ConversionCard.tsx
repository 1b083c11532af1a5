/*
 * Draws one finished conversion as a card that can be pressed. All values arrive ready for display
 * from convert, so nothing is calculated here, and what a press does is left to the page. A
 * currency with further buying rates gets them in a section of its own below a line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { card, color, figures, splitRow, text } from '@/shared/theme/theme';
import { CurrencyTitle } from './CurrencyTitle';
import type { Conversion } from './conversions';

type Props = { readonly conversion: Conversion; readonly onPress: () => void };

/**
 * The currency goes in front of each of these ids, which tells the cards of a list apart.
 */
const testIds = accessibilityLabels.currencyConverter;

/** What the amount is worth in one currency; a press converts from that one instead. */
export function ConversionCard({ conversion, onPress }: Props) {
  // buyRates may be empty; the whole section is then left out, along with its dividing line. Their
  // labels are used as keys, so they must differ within one currency.
  const { currency, value, rateLine, buyRates } = conversion;

  return (
    <Touchable
      role="button"
      testID={currency + testIds.selectableCurrencyCard}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.row}>
        <CurrencyTitle code={currency} ink="dark" trade="Sell" />
        <View style={styles.result}>
          <Text
            testID={currency + testIds.convertedResult}
            maxFontSizeMultiplier={largestScale}
            style={[text.title.tertiary.dark, figures]}
          >
            {value}
          </Text>
          <Text testID={currency + testIds.conversionRate} style={text.body.tertiary.grey}>
            {rateLine}
          </Text>
        </View>
      </View>
      {buyRates.length > 0 && (
        <View style={styles.buyRates}>
          {buyRates.map(rate => (
            <View key={rate.label} style={styles.row}>
              <Text style={text.body.secondary.grey}>{`${rate.label}:`}</Text>
              <Text style={[text.body.secondary.dark, figures, splitRow.value]}>{rate.value}</Text>
            </View>
          ))}
        </View>
      )}
    </Touchable>
  );
}

/** Any larger, the largest sum would not fit on one line. */
const largestScale = 1.2;

/**
 * Both the main line and the buying rates use the same row. The result grows to fill it but never
 * gets wider than the card, and its text keeps to the right.
 */
const styles = StyleSheet.create({
  card: { ...card.raised, gap: 10 },
  row: splitRow.line,
  result: { flexGrow: 1, maxWidth: '100%', alignItems: 'flex-end' },
  buyRates: { gap: 4, paddingTop: 10, borderTopWidth: 1, borderTopColor: color.special.lightGrey },
});
