import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/accountCard/Card';
import { CardHeader, ControlsGround } from '@/components/accountCard/CardHeader';
import { AccountPicker } from '@/components/accounts/AccountPicker';
import { AccountsRetryCard } from '@/components/accounts/AccountsRetryCard';
import { CardBrand } from '@/components/accounts/CardBrand';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { Container } from '@/components/Container';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import { FormField } from '@/components/forms/FormField';
import { usePassedProps } from '@/navigation/sceneContext';
import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';
import { sceneNames } from '@/routing/sceneNames';
import { dateTimeFormats, formatDay } from '@/shared/dates/dates';
import { formatBalance, formatSum, isKnown, unbroken } from '@/shared/money/money';
import { PopupSnackbar } from '@/shared/overlays';
import { truncateString } from '@/shared/texts/masks';
import { PAGE_MARGIN, spacing } from '@/shared/theme/theme';
import type { BankAccount, CreditCardAccount } from '@/shared/types/accounts';
import { useAppDispatch, useAppSelector, useIsOffline } from '@/state/hooks';
import type { AppState } from '@/state/rootReducer';
import { selectSavingsCheckings } from '@/state/selectors/accounts';
import { CardAmount } from './CardAmount';
import { type CardPaymentProblem, checkCardPayment } from './checkCardPayment';
import { payCard } from './payCard';
import { useRates } from './useRates';

/** Pays one of the customer's credit cards from one of their accounts. */
export function PayCreditCardBill() {
  const dispatch = useAppDispatch();
  const card = usePassedProps(sceneNames.PAY_CREDIT_CARD_BILL).account;
  const accounts = useAppSelector(selectSavingsCheckings);
  const [chosen, setChosen] = useState(accounts.length === 1 ? accounts[0] : undefined);
  const [amount, setAmount] = useState(0);
  const isDueKnown = useAppSelector(hasDueAmount);
  const isOffline = useIsOffline();

  const source = accounts.find(({ accountNumber }) => accountNumber === chosen?.accountNumber);
  const exchange = useRates(card.currency, source?.currency);
  const payment = { amount, cardCurrency: card.currency, source, rates: exchange.rates };
  const check = checkCardPayment(payment);
  useProblemMessage('problem' in check ? check.problem : undefined);

  return (
    <Container>
      <KeyboardRoom>
        <DueDate card={card} />
        <View style={styles.form}>
          <FormField
            primaryLabel="FROM"
            hasHint={false}
            component={
              <AccountPicker
                label="FROM"
                placeholder="SELECT ACCOUNT"
                accounts={accounts}
                chosen={source}
                describe={describeAccount}
                onChoose={account => {
                  setChosen(account);
                  exchange.reload();
                }}
              />
            }
          />
          <AccountsRetryCard />
          <CardAmount
            label={isDueKnown ? 'Select Payment Option' : 'Amount'}
            payment={payment}
            exchange={exchange}
            onAmountChange={setAmount}
          />
          {isDueKnown && (
            <DueAmounts currency={card.currency} amount={amount} onChoose={setAmount} />
          )}
        </View>
      </KeyboardRoom>
      <ControlsGround />
      <NextPageButton
        text="Pay This Bill"
        textonly
        withSeparator
        isDisabled={isOffline || 'problem' in check}
        onSubmit={() => source && 'payable' in check && dispatch(payCard(source, check.payable))}
      />
    </Container>
  );
}

function describeAccount({ alias, accountNumber, currency, accountBalance }: BankAccount) {
  const name = alias ? `${alias.toUpperCase()} - ` : '';
  return `${name}${truncateString(accountNumber)}  -  ${unbroken(formatBalance(currency, accountBalance))}`;
}

const messages: Partial<Record<CardPaymentProblem, string>> = {
  overBalance:
    'Insufficient funds available on the selected account. Reduce the amount or select a different account.',
  noExchange: 'Cross currency payment is not allowed. Please select a JMD account.',
};

/** Stands until the problem is gone, or the screen. */
function useProblemMessage(problem: CardPaymentProblem | undefined) {
  const message = problem && messages[problem];
  useEffect(() => {
    if (message) return PopupSnackbar.show(message, PopupSnackbar.Duration.INDEFINITE);
  }, [message]);
}

const selectBalances = (state: AppState) => state.accountTransactions.creditCardBalances;

const hasDueAmount = (state: AppState) =>
  isKnown(selectBalances(state)?.statementBalance) || isKnown(selectBalances(state)?.minPaymtDue);

function DueDate({ card }: { readonly card: CreditCardAccount }) {
  const { minDueDate } = useAppSelector(selectBalances) ?? {};
  const dueDate = formatDay(minDueDate, dateTimeFormats.date.medium) ?? undefined;
  return (
    <CardHeader>
      <View style={styles.card}>
        <Card
          topLeft={<CardBrand cardType={card.cardType} productName={card.productName} />}
          topRight={dueDate && 'Payment Due Date'}
          bottomLeft={card.cardNumber}
          bottomRight={dueDate}
        />
      </View>
    </CardHeader>
  );
}

type DueAmountsProps = {
  readonly currency: string;
  readonly amount: number;
  readonly onChoose: (amount: number) => void;
};

function DueAmounts({ currency, amount, onChoose }: DueAmountsProps) {
  const { statementBalance, minPaymtDue } = useAppSelector(selectBalances) ?? {};

  // The card system counts what is owed as below zero.
  const choice = (primaryText: string, due: number | undefined) => ({
    text: `${primaryText} ${formatSum(currency, due)}`,
    primaryText,
    secondaryText: formatSum(currency, due),
    isDisabled: !isKnown(due),
    onChange: () => isKnown(due) && onChoose(Math.abs(due)),
  });

  return (
    <CustomRadioButton
      noSeparator
      leftButton={choice('Statement Balance', statementBalance)}
      rightButton={choice('Minimum Payment', minPaymtDue)}
      value={amount}
    />
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: PAGE_MARGIN },
  form: { padding: PAGE_MARGIN, paddingTop: spacing.small },
});
