import { StyleSheet, Text, View } from 'react-native';
import { RetryCard } from '@/components/accountCard/RetryCard';
import { CurrencyConverter } from '@/components/currency/CurrencyConverter';
import { AmountField } from '@/components/forms/AmountField';
import { FieldLabel } from '@/components/forms/FieldLabel';
import { Spinner } from '@/components/Spinner';
import { convertToDifferentCurrency } from '@/shared/money/exchange';
import { spacing, text } from '@/shared/theme/theme';
import { type CardPayment, exchangeOf } from './checkCardPayment';
import type { Rates } from './useRates';

type ConversionProps = { readonly payment: CardPayment; readonly exchange: Rates };

type Props = ConversionProps & {
  readonly label: string;
  readonly onAmountChange: (amount: number) => void;
};

/** The amount in the card's currency, and what it comes to in the source's. */
export function CardAmount({ label, payment, exchange, onAmountChange }: Props) {
  const { amount, cardCurrency } = payment;
  return (
    <>
      <FieldLabel label={label} />
      <View style={styles.row}>
        <AmountField
          accessibilityLabel="Enter amount you would like to pay"
          amount={amount}
          onAmountChange={typed => onAmountChange(typed ?? 0)}
        />
        <Text style={styles.currency}>{cardCurrency}</Text>
      </View>
      <View style={styles.conversion}>
        {exchange.isNeeded && <Conversion payment={payment} exchange={exchange} />}
      </View>
    </>
  );
}

function Conversion({ payment, exchange }: ConversionProps) {
  if (exchange.isFetching) return <Spinner size="small" />;
  if (convertToDifferentCurrency(exchangeOf(payment))) {
    return <CurrencyConverter {...exchangeOf(payment)} />;
  }
  return <RetryCard text="Unable to retrieve the exchange rate." onPress={exchange.reload} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  currency: { ...text.body.secondary.dark, ...text.decoration.bold, flexShrink: 0 },
  // Its room is kept, so that the rates move nothing when they come.
  conversion: { minHeight: 48, justifyContent: 'center', paddingVertical: spacing.small },
});
