/*
 * Holds the amount and the currency it is in, and shows what that is worth in the others. The
 * rates come from the store: they are fetched on mount, by pulling down or by the retry button,
 * and the conversions are worked out anew at each render from amount, currency and rates. Pressing
 * a card makes its currency the one to convert from, while the amount stays as typed.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { RefreshButton } from '@/components/buttons/RefreshButton';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { date, dateTimeFormats } from '@/shared/dates/dates';
import { homeCurrency } from '@/shared/money/currencies';
import { convertStringToFloat } from '@/shared/money/money';
import { CARD_GAP, PAGE_MARGIN, text } from '@/shared/theme/theme';
import { getFxRates } from '@/state/actions/tools/getFxRates';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AmountCard } from './AmountCard';
import { ConversionCard } from './ConversionCard';
import { convert } from './conversions';

/** Converts an amount between Jamaican dollars and the main currencies, at the bank's rates. */
export function CurrencyConverterPage() {
  const dispatch = useAppDispatch();
  const { rates, isFetching, lastUpdated } = useAppSelector(state => state.currencyConversion);
  // Kept as text just as the field shows it, so an empty field can be told from a typed zero.
  const [amount, setAmount] = useState('');
  const [selectedCurrency, updateSelectedCurrency] = useState(homeCurrency);
  // With no number in the field, the cards are worked out for 0 rather than hidden.
  const conversions = convert(convertStringToFloat(amount) ?? 0, selectedCurrency, rates);
  const reload = () => dispatch(getFxRates());

  // The void matters: React takes whatever an effect returns for its cleanup function, and the
  // result of dispatch is not one.
  useEffect(() => void dispatch(getFxRates()), [dispatch]);

  // The amount stands outside the scroll view and so stays in sight above the cards. With
  // "handled", a press on a card counts at once while the keyboard is open, instead of merely
  // closing it. The retry button appears only when there is nothing to list, and the date whenever
  // lastUpdated is not null.
  return (
    <View role="group" aria-label="Currency Converter Page" style={styles.page}>
      <AmountCard currency={selectedCurrency} amount={amount} onChange={setAmount} />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
        refreshControl={
          <PullToRefresh title="Refreshing Rates" refreshing={isFetching} onRefresh={reload} />
        }
      >
        {conversions.map(conversion => (
          <ConversionCard
            key={conversion.currency}
            conversion={conversion}
            onPress={() => updateSelectedCurrency(conversion.currency)}
          />
        ))}
        {conversions.length === 0 && <RefreshButton isFetching={isFetching} onPress={reload} />}
        {lastUpdated !== null && <EffectiveDate time={lastUpdated} />}
      </ScrollView>
    </View>
  );
}

const timeFormat = `${dateTimeFormats.date.medium} ${dateTimeFormats.time.long} a`;

/**
 * The words are drawn as they are, but read out with an addition that marks them as the
 * disclaimer.
 */
function EffectiveDate({ time }: { readonly time: number }) {
  const words = `Effective Date: ${date(time).format(timeFormat)}\n(Rates are subject to change)`;
  return (
    <Text accessibilityLabel={`${words}, LAST UPDATED DISCLAIMER TEXT`} style={styles.disclaimer}>
      {words}
    </Text>
  );
}

/**
 * The cards' container grows to the full height of the scroll view even when it holds little more
 * than the retry button.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { flexGrow: 1, gap: CARD_GAP, padding: PAGE_MARGIN, paddingTop: 6 },
  disclaimer: { ...text.body.tertiary.grey, textAlign: 'center' },
});
