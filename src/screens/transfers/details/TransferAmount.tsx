/*
 * Lets the customer enter the sum of a transfer and, where the two accounts allow more than one
 * currency, choose the currency and see the conversion. Amount and currency live in the transfer
 * draft: the fields dispatch what is entered and are redrawn from the store, with no local copy.
 * The list of possible currencies decides between a menu with a conversion row and a plain text.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyConverter } from '@/components/currency/CurrencyConverter';
import { AmountField } from '@/components/forms/AmountField';
import { DropdownMenu } from '@/components/forms/DropdownMenu';
import { FormField } from '@/components/forms/FormField';
import { ShownField } from '@/components/forms/ShownField';
import { Spinner } from '@/components/Spinner';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { formatMoney } from '@/shared/money/money';
import { currenciesBetween } from '@/shared/products/transfers';
import { formField, spacing } from '@/shared/theme/theme';
import type { BankAccount } from '@/shared/types/accounts';
import type { TransferDestination } from '@/shared/types/transfers';
import { selectTransferAmount, selectTransferCurrency } from '@/state/actions/transfers/transfer';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

type Props = { readonly source: BankAccount; readonly destination: TransferDestination };

/** The amount, in either account's currency, and what it comes to in the other one. */
export function TransferAmount({ source, destination }: Props) {
  const dispatch = useAppDispatch();
  const amount = useAppSelector(({ transfer }) => transfer.amount);
  const transferCurrency = useAppSelector(({ transfer }) => transfer.transferCurrency);
  // The rates are read from their own part of the store, and nothing here asks for them. While
  // they are being fetched, a spinner takes the converter's place.
  const { isFetching, rates } = useAppSelector(state => state.currencyConversion);
  const currencies = currenciesBetween(source, destination);
  // One flag rules both the menu and the conversion row, so they come and go together. One
  // currency, say JMD alone, gives false, and the source account's currency is shown as fixed
  // text; JMD and USD give true.
  const isExchange = currencies.length > 1;
  // Large text drops the row and the amount's flex, so the currency goes below the amount and not
  // beside it.
  const isTextLarge = useIsTextLarge();

  // A field without a number reports null or undefined, which is stored as 0, so that the draft
  // keeps a number to format and convert.
  return (
    <>
      <View style={!isTextLarge && styles.row}>
        <View style={!isTextLarge && styles.amount}>
          <AmountField
            label="Send"
            accessibilityLabel={`Send, THE CURRENT PAYMENT AMOUNT IS ${formatMoney(amount)} ${transferCurrency}`}
            noPadding={false}
            amount={amount}
            onAmountChange={typed => dispatch(selectTransferAmount(typed ?? 0))}
          />
        </View>
        <View style={[styles.currency, isTextLarge && styles.below]}>
          {isExchange ? (
            <FormField
              hideLabel={false}
              hasHint={false}
              component={
                <DropdownMenu
                  accessibilityLabel="Transfer Currency"
                  options={currencies}
                  handleRenderRowOptionText={currency => currency}
                  selectedOption={transferCurrency}
                  mainAreaDisplayText={transferCurrency}
                  highlightSelectedOption
                  onSelect={currency => dispatch(selectTransferCurrency(currency))}
                />
              }
            />
          ) : (
            <ShownField
              value={source.currency}
              accessibilityLabel={`Transfer Currency, ${source.currency}`}
            />
          )}
        </View>
      </View>
      {isExchange && (
        <View style={styles.conversion}>
          {isFetching ? (
            <Spinner size="small" />
          ) : (
            <CurrencyConverter
              amount={amount}
              rates={rates}
              currencies={currencies}
              sourceCurrency={source.currency}
              transferCurrency={transferCurrency}
            />
          )}
        </View>
      )}
    </>
  );
}

/**
 * The offset of "below" is taken from the form field's own padding, so it follows a change of the
 * theme. The conversion row has the same minimum height for the spinner and the converter.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.medium },
  amount: { flex: 1 },
  currency: { minWidth: 100 },
  // The free line for its label keeps it apart from the amount.
  below: { marginTop: -formField.container.paddingBottom },
  // Its room is kept, so that the rates move nothing when they come.
  conversion: { minHeight: 46, marginTop: -20, alignItems: 'flex-start' },
});
