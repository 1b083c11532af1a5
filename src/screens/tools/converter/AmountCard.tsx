/*
 * Shows the currency being converted from, with the field for its amount. The text is held by the
 * caller, and everything typed passes through moneyMask first, so the caller receives the amount
 * as it is to be shown, not the raw keystrokes.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { moneyMask } from '@/components/forms/masks';
import { useTextScale } from '@/platform/display/useTextScale';
import { KeyboardDismissView } from '@/platform/keyboard/KeyboardDismissView';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { card, color, figures, formField, PAGE_MARGIN, text } from '@/shared/theme/theme';
import { CurrencyTitle } from './CurrencyTitle';

type Props = {
  readonly currency: string;
  /** As it is shown; empty for none. */
  readonly amount: string;
  /**
   * Called on every keystroke. When the mask has no result for what was typed, the present amount
   * is passed again, and the field, being controlled, falls back to it.
   */
  readonly onChange: (amount: string) => void;
};

const testIds = accessibilityLabels.currencyConverter;

/** What is to be converted. */
export function AmountCard({ currency, amount, onChange }: Props) {
  // Flexbox decides by this basis whether the entry still fits beside the title or wraps to a line
  // of its own. It grows with the text: at a scale of 1.5 it is 255 instead of 170, so large
  // letters wrap sooner.
  const flexBasis = widthOfLargestAmount * useTextScale();

  return (
    <KeyboardDismissView testID={testIds.selectedCurrencyCard} style={styles.card}>
      <CurrencyTitle code={currency} ink="light" trade="Buy" />
      <View style={[styles.entry, { flexBasis }]}>
        <Text testID={testIds.amountInputLabel} style={styles.label}>
          Enter Amount
        </Text>
        <TextInput
          aria-label="Enter Amount"
          testID={testIds.amountInput}
          value={amount}
          onChangeText={typed => onChange(moneyMask(typed) ?? amount)}
          maxFontSizeMultiplier={1.5}
          placeholder="0.00"
          placeholderTextColor={formField.text.placeholder.color}
          keyboardType="number-pad"
          returnKeyType="done"
          style={[styles.amount, amount !== '' && text.decoration.bold]}
        />
      </View>
    </KeyboardDismissView>
  );
}

/**
 * Declared below its use, which works because the component reads it while rendering, after the
 * module has loaded.
 */
const widthOfLargestAmount = 170;

/**
 * The amount takes only the font size from the theme's text style, as its colour is set here. Bold
 * is added in the component once there is an amount, so the placeholder stays in normal weight.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    margin: PAGE_MARGIN,
    marginBottom: 6,
    padding: 15,
    backgroundColor: color.dark,
    ...card.shape.roundedSquare,
    ...card.shadow,
  },
  entry: { flexGrow: 1, flexShrink: 1, gap: 4 },
  label: { ...text.body.tertiary.light, textAlign: 'right' },
  amount: {
    ...figures,
    ...card.shape.roundedSquare,
    width: '100%',
    paddingHorizontal: 6,
    paddingVertical: 10,
    fontSize: text.body.primary.dark.fontSize,
    color: color.dark,
    backgroundColor: color.light,
    textAlign: 'right',
  },
});
