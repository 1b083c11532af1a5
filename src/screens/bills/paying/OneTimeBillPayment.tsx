/*
 * Lays out the one-time payment form: a card for each line in the store, the buttons that add
 * payees and bills, and a bar that totals and pays. The lines live in the store, and checkBills
 * derives from them the bills to send, the total and the problem. That one result feeds the red
 * amount on a card, the snackbar and the payment bar, so they can't disagree. Accounts and payees
 * are fetched on opening only where the store has none, while pulling down fetches both
 * regardless.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { AccountsRetryCard } from '@/components/accounts/AccountsRetryCard';
import { PayeesRetryCard } from '@/components/accounts/PayeesRetryCard';
import { AddButton } from '@/components/buttons/AddButton';
import { Button } from '@/components/buttons/Button';
import { usePageFoot } from '@/components/buttons/usePageFoot';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { useDimensions } from '@/platform/display/dimensions';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupSnackbar } from '@/shared/overlays';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { figures, PAGE_MARGIN, pageFoot, spacing, text } from '@/shared/theme/theme';
import type { BillPayee } from '@/shared/types/payments';
import { getAccounts } from '@/state/actions/accounts/getAccounts';
import { getBillPayees } from '@/state/actions/payments/billPayee';
import { addAnotherBill } from '@/state/actions/payments/billPayment';
import { useAppDispatch, useAppSelector, useIsOffline } from '@/state/hooks';
import {
  explainNoPayees,
  selectBillSources,
  selectPaymentDetails,
} from '@/state/selectors/billPayment';
import { availableBalanceError } from '@/state/selectors/transferFault';
import type { Thunk } from '@/state/thunk';
import { payBills } from '../payBills';
import { useBillPayees } from '../useBillPayees';
import { BillPaymentCard } from './BillPaymentCard';
import { type BillsCheck, checkBills } from './checkBills';
import { describeBills, describeTotal } from './describeBills';

const mostBills = 4;

/**
 * Memoized on the lines, so the result keeps its identity until they change. The snackbar effect
 * below depends on that: with a fresh object at each render it would show its message again every
 * time.
 */
const selectBillsCheck = createSelector([selectPaymentDetails], checkBills);

/** Up to four bills, paid at once. */
export function OneTimeBillPayment() {
  const dispatch = useAppDispatch();
  const lines = useAppSelector(selectPaymentDetails);
  const check = useAppSelector(selectBillsCheck);
  const payees = useBillPayees();
  // When there is a message, it takes the place of both the button for another bill and the retry
  // card for payees.
  const noPayeesMessage = useAppSelector(explainNoPayees);

  // The effect returns whatever dispatch returns, and React would take that for a cleanup
  // function, so the thunk must return nothing.
  useEffect(() => dispatch(loadMissingAccounts), [dispatch]);
  useEffect(() => {
    // The effect runs anew for each changed check. An edit that leaves the lines over balance
    // therefore brings the message back, and what show returns serves React as the cleanup before
    // the next run and on leaving.
    if (check.problem !== 'overBalance') return;
    return PopupSnackbar.show(availableBalanceError, PopupSnackbar.Duration.MEDIUM);
  }, [check]);

  return (
    <>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        refreshControl={<PullToRefresh onRefresh={() => dispatch(reload)} />}
        contentContainerStyle={styles.form}
      >
        <AddButton text="Add New Payee" onPress={() => router.push(sceneNames.SELECT_MERCHANT)} />
        {lines.map(line => (
          <BillPaymentCard
            key={line.index}
            paymentDetail={line}
            isOverdrawn={line.index === check.overdrawnIndex}
          />
        ))}
        <AccountsRetryCard kind="bank" />
        <AccountsRetryCard kind="credit card" />
        {noPayeesMessage ? (
          <Text style={styles.noPayees}>{noPayeesMessage}</Text>
        ) : (
          <View style={styles.foot}>
            <AddBillButton isDisabled={lines.length >= mostBills} />
            <PayeesRetryCard />
          </View>
        )}
      </ScrollView>
      <PaymentBar check={check} payees={payees} />
    </>
  );
}

const loadMissingAccounts: Thunk = (dispatch, getState) => {
  // An empty list counts as not loaded, so a customer without any account to pay from causes a
  // fetch each time the form is mounted.
  if (selectBillSources(getState()).length === 0) void dispatch(getAccounts());
};

/**
 * Both requests are started without awaiting either, so a slow one doesn't hold up the other.
 */
const reload: Thunk = dispatch => {
  void dispatch(getBillPayees());
  void dispatch(getAccounts());
};

/**
 * Disabled once the form holds mostBills lines; the grey icon has to be chosen by hand to match
 * the disabled look.
 */
function AddBillButton({ isDisabled }: { readonly isDisabled: boolean }) {
  const dispatch = useAppDispatch();
  return (
    <Button
      text="Add Another Bill"
      variant="secondary"
      width="100%"
      leftIcon={isDisabled ? images.addGrey : images.addBlue}
      disabled={isDisabled}
      onPress={() => dispatch(addAnotherBill())}
    />
  );
}

type PaymentBarProps = { readonly check: BillsCheck; readonly payees: readonly BillPayee[] };

/**
 * Paying needs a connection and a check without a problem. The description is handed to payBills
 * as a function, because it needs a line about the day that only payBills can give. When the lines
 * mix currencies the check has no total, and the bar shows the button alone.
 */
function PaymentBar({ check, payees }: PaymentBarProps) {
  const dispatch = useAppDispatch();
  const { bills, total, problem } = check;
  const isOffline = useIsOffline();
  const { size, margin } = usePageFoot();
  return (
    <View style={[styles.bar, { paddingBottom: margin }]}>
      {total && <Text style={styles.total}>{describeTotal(total)}</Text>}
      <Button
        text="Make Payment"
        size={size}
        width={useDimensions().width / 2}
        accessibilityHint={accessibilityHints.SUBMIT_BILL_PAYMENT_BUTTON}
        disabled={isOffline || problem !== undefined}
        onPress={() =>
          dispatch(payBills({ bills, describe: day => describeBills(check, payees, day) }))
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: PAGE_MARGIN },
  foot: { gap: 15 },
  noPayees: { ...text.body.secondary.grey, ...text.decoration.italic, textAlign: 'center' },
  bar: { ...pageFoot, alignItems: 'center', gap: spacing.medium, paddingTop: spacing.medium },
  total: { ...text.body.secondary.dark, ...text.decoration.bold, ...figures, textAlign: 'center' },
});
