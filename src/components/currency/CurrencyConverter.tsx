import { StyleSheet, Text } from 'react-native';
import { homeCurrency } from '@/shared/money/currencies';
import { convertToDifferentCurrency, type Exchange } from '@/shared/money/exchange';
import { formatSum, unbroken } from '@/shared/money/money';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, text } from '@/shared/theme/theme';

const { currencyConversion } = accessibilityLabels;

/** The line under an amount: what it comes to in the other currency, and at which rate. */
export function CurrencyConverter(exchange: Exchange) {
  const conversion = convertToDifferentCurrency(exchange);
  if (!conversion) return null;

  const { currencies, sourceCurrency, transferCurrency } = exchange;
  const sumIn = (currency = '', amount: number) => unbroken(formatSum(currency, amount));
  const otherCurrency = currencies.find(currency => currency !== transferCurrency);
  const foreignCurrency = currencies.find(currency => currency !== homeCurrency);
  const foreignUnit = sumIn(foreignCurrency, 1);
  const homeUnits = sumIn(homeCurrency, conversion.rate);

  return (
    <Text style={styles.line}>
      <Text testID={currencyConversion.amount}>{sumIn(otherCurrency, conversion.value)}</Text>
      <Text testID={currencyConversion.rate}>
        {sourceCurrency === homeCurrency
          ? ` (${foreignUnit} = ${homeUnits})`
          : ` (${homeUnits} = ${foreignUnit})`}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  line: {
    ...text.body.tertiary.dark,
    lineHeight: getHeightPercentage(20),
    color: color.special.darkBlue,
  },
});
