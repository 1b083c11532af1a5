/*
 * Shows one currency as a heading: its flag, its code in bold and its name underneath. Everything
 * is looked up from `code`; `ink` picks the text colour for a dark or light appearance. The trade
 * follows the name in brackets, as in "(Buy)", unless the code is the home currency, which shows
 * its bare name.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getFlag } from '@/assets/images/getFlag';
import { useTextScale } from '@/platform/display/useTextScale';
import { getCurrencyName, homeCurrency } from '@/shared/money/currencies';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { iconSize, text } from '@/shared/theme/theme';

type Props = {
  readonly code: string;
  readonly ink: 'dark' | 'light';
  /** What the bank does with it; said only of foreign money. */
  readonly trade: 'Buy' | 'Sell';
};

const testIds = accessibilityLabels.currencyConverter;

export function CurrencyTitle({ code, ink, trade }: Props) {
  const Flag = getFlag(code);
  // Narrower than most names: they wrap before the sum beside them has to move below.
  const flexBasis = 120 * useTextScale();
  const name = getCurrencyName(code);

  return (
    <View style={[styles.title, { flexBasis }]}>
      <View testID={code + testIds.flagImage}>
        <Flag width={iconSize.large} height={iconSize.large} />
      </View>
      <View style={styles.words}>
        <Text
          testID={testIds.selectedCurrencyHeader}
          style={[text.body.primary[ink], text.decoration.bold]}
        >
          {code}
        </Text>
        <Text testID={testIds.selectedCurrencySubHeader} style={text.body.tertiary[ink]}>
          {code === homeCurrency ? name : `${name} (${trade})`}
        </Text>
      </View>
    </View>
  );
}

/**
 * The title grows from its basis to fill the row, while the words may shrink. Without `flexShrink`
 * a long name would keep its full width instead of wrapping beside the flag.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 10, flexGrow: 1 },
  words: { flexShrink: 1 },
});
