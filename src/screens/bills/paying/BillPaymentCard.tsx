/*
 * Draws one line of the bill payment form and writes each change back to the store under the
 * line's index. The card keeps no state of its own: source, payee and amount come in with the
 * payment detail, and the two lists read their accounts and payees from the store. A choice in
 * either list must pass acceptPairing against the other end of the line before it is dispatched.
 * The red borders have different origins: the source frame asks lacksSource about this line alone,
 * while isOverdrawn is handed in by the parent, as it depends on the other lines too.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AccountPicker } from '@/components/accounts/AccountPicker';
import { Button } from '@/components/buttons/Button';
import { AmountField } from '@/components/forms/AmountField';
import { FieldFrame } from '@/components/forms/FieldFrame';
import { Spinner } from '@/components/Spinner';
import { formatMoneyWithSign } from '@/shared/money/money';
import { isCard } from '@/shared/products/accounts';
import { getCardDetails } from '@/shared/products/cards';
import { payeeKey } from '@/shared/products/payees';
import { palette } from '@/shared/theme/palette';
import { card, spacing } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee } from '@/shared/types/payments';
import {
  removeBillPaymentDetail,
  setBillPaymentDetailAmount,
  setBillPaymentDetailDestinationAccount,
  setBillPaymentDetailSourceAccount,
} from '@/state/actions/payments/billPayment';
import { useAppDispatch, useAppSelector, useIsFeatureAvailable } from '@/state/hooks';
import {
  selectBillPayees,
  selectBillSources,
  selectPaymentDetails,
} from '@/state/selectors/billPayment';
import type { PaymentDetail } from '@/state/slices/payments/billPayment';
import { acceptPairing } from '../acceptPairing';
import { withNumberAndBalance } from '../accountNames';
import { PayeePicker } from '../PayeePicker';
import { lacksSource } from './checkBills';

type LineProps = { readonly paymentDetail: PaymentDetail };

type Props = LineProps & { readonly isOverdrawn: boolean };

/** One bill: from where, to whom and how much. */
export function BillPaymentCard({ paymentDetail, isOverdrawn }: Props) {
  const dispatch = useAppDispatch();
  // The index starts at 0 and addresses the line in each action below; titles and labels show it
  // plus one.
  const { index, amount, sourceAccount } = paymentDetail;
  const title = `Bill Payment #${index + 1}`;
  // The leading space belongs to the currency, so the label ends right after the amount while no
  // source is chosen.
  const currency = sourceAccount ? ` ${sourceAccount.currency}` : '';

  return (
    <View role="group" aria-label={title} style={styles.card}>
      <View style={styles.heading}>
        <Text role="heading" style={card.text.primary}>
          {title}
        </Text>
        {index === 0 ? (
          <LoadingSign />
        ) : (
          <Button
            text="Remove Bill"
            aria-label={`Remove Bill #${index + 1}`}
            variant="destructive"
            size="small"
            width="auto"
            hitSlop={spacing.medium}
            once
            onPress={() => dispatch(removeBillPaymentDetail(index))}
          />
        )}
      </View>
      <FieldFrame style={{ borderColor: lacksSource(paymentDetail) ? palette.red : outline }}>
        <SourceList paymentDetail={paymentDetail} />
      </FieldFrame>
      <FieldFrame style={styles.field}>
        <PayeeList paymentDetail={paymentDetail} />
      </FieldFrame>
      <AmountField
        accessibilityLabel={`Bill ${index + 1}, THE CURRENT PAYMENT AMOUNT IS ${formatMoneyWithSign(amount)}${currency}`}
        borderColor={isOverdrawn ? palette.red : outline}
        amount={amount}
        onAmountChange={next => dispatch(setBillPaymentDetailAmount(next, index))}
      />
    </View>
  );
}

/** Stands in the first heading, where it moves nothing when it goes. */
function LoadingSign() {
  // The three flags are reduced to one value inside the selector, so the sign is drawn again only
  // when that value changes and not at each change to the three slices.
  const isLoading = useAppSelector(
    ({ finacleAccounts, primeAccounts, billPayee }) =>
      finacleAccounts.isFetching || primeAccounts.isFetching || billPayee.isFetching,
  );
  return isLoading && <Spinner />;
}

/**
 * Offers the accounts a bill can be paid from. The placeholder turns to "From (required)" under
 * the same condition that reddens the frame around it: a payee and an amount are there, but no
 * source.
 */
function SourceList({ paymentDetail }: LineProps) {
  const { index, sourceAccount, destinationAccount } = paymentDetail;
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(selectBillSources);
  const hasAliases = useIsFeatureAvailable('accountAlias');

  function nameOf(account: Account) {
    // Cards are settled before aliases are looked at, so a card goes by its product name even if
    // it has an alias.
    if (isCard(account)) return getCardDetails(account.cardType, account.productName).productName;
    // The || matters here: an alias that is missing, empty or switched off with its feature falls
    // through to the account type, where ?? would let false or an empty string stand.
    return (hasAliases && account.alias?.toUpperCase()) || account.accountType;
  }

  function choose(account: Account) {
    // The payee goes first and the account second, here and in PayeeList, whichever of the two is
    // being chosen. On a refusal nothing is dispatched, so the line keeps its earlier source.
    if (!acceptPairing(destinationAccount, account)) return;
    dispatch(setBillPaymentDetailSourceAccount(account, index));
  }

  return (
    <AccountPicker
      label={`Source of bill ${index + 1}`}
      placeholder={lacksSource(paymentDetail) ? 'From (required)' : 'From'}
      accounts={accounts}
      chosen={sourceAccount}
      describe={account => withNumberAndBalance(nameOf(account), account)}
      onChoose={choose}
    />
  );
}

/**
 * Offers the payees and disables those that some line already pays, which keeps one payee from
 * being picked for two bills.
 */
function PayeeList({ paymentDetail: { index, sourceAccount, destinationAccount } }: LineProps) {
  const dispatch = useAppDispatch();
  const payees = useAppSelector(selectBillPayees);
  // Lines without a payee drop out through the empty list. This card's own payee stays in: with
  // Light on bill 1 and Water on bill 2, both are disabled in both pickers.
  const paid = useAppSelector(selectPaymentDetails).flatMap(line => line.destinationAccount ?? []);
  // Payees are matched by key, so a payee in the list need not be the same object as the one held
  // by a line.
  const keys = paid.map(payeeKey);

  function choose(payee: BillPayee) {
    if (!acceptPairing(payee, sourceAccount)) return;
    dispatch(setBillPaymentDetailDestinationAccount(payee, index));
  }

  return (
    <PayeePicker
      label={`Payee of bill ${index + 1}`}
      placeholder="Select Payee"
      payees={payees}
      chosen={destinationAccount}
      isDisabled={payee => keys.includes(payeeKey(payee))}
      onChoose={choose}
    />
  );
}

/**
 * Must stand above styles, which reads it while the module loads. The components further up read
 * it only when they render, by which time it is set.
 */
const outline = palette.grey.d2d7db;

const styles = StyleSheet.create({
  card: {
    ...card.raised,
    gap: spacing.medium,
    marginBottom: 15,
  },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.small,
  },
  field: { borderColor: outline },
});
