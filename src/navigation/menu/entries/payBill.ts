/*
 * Describes the menu entry for bill payments as data, from a single payment to the history. Its
 * items open scenes of the app, for the most part through `ifAvailable`, which gets the features
 * concerned, a name for the case and the action.
 */
import { images } from '@/assets/images/images';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { transactionTypes } from '@/shared/constants';
import type { MenuAction, MenuEntry } from '../MenuEntry';
import { ifAvailable } from '../menuActions';

/**
 * Logs the start, pushes the scene and sets the transaction type last. As an action given to
 * `ifAvailable`, it is passed on and not called here.
 */
const startBillPayment: MenuAction = ({ actions, router }) => {
  logEvent('START_BILL_PAYMENT_MENU');
  router.push(sceneNames.BILL_PAYMENT_NO_BACK);
  actions.setTransactionType(transactionTypes.billPayment);
};

/**
 * The words of the entry and those of its items are separate: `due` belongs to the entry alone,
 * `recurring` to two of its items.
 */
export const payBill: MenuEntry = {
  text: 'Pay Bill',
  icon: images.menuIcons.billPaymentDark,
  description: 'Pay bills, create/edit payees, and track history.',
  searchQueries: ['owe', 'due', 'bill history', 'payment history', 'history'],
  subMenuItems: [
    {
      text: 'One-Time Payment',
      searchQueries: ['bill payment'],
      onPress: ifAvailable(['billPayment'], 'BillPaymentsDisabled', startBillPayment),
    },
    {
      text: 'Add Payee',
      searchQueries: ['create'],
      onPress: ifAvailable(['addPayee'], 'AddPayeeDisabled', ({ router }) =>
        router.push(sceneNames.SELECT_MERCHANT),
      ),
    },
    {
      text: 'Auto-Payment',
      searchQueries: ['recurring', 'recurring payment'],
      onPress: ifAvailable(['autoPay'], 'AutoPayFeatureUnavailable', ({ router }) =>
        router.push(sceneNames.RECURRING_BILL_PAYMENTS),
      ),
    },
    {
      text: 'Edit/Delete',
      searchQueries: ['update', 'remove', 'payee', 'auto-payment', 'recurring'],
      // Pushes its scene directly, without `ifAvailable`.
      onPress: ({ router }) => router.push(sceneNames.MANAGE_BILL_PAY),
    },
    {
      text: 'Bill Payment History',
      onPress: ifAvailable(
        ['autoPayViewHistory'],
        'AutoPayViewHistoryFeatureUnavailable',
        ({ router }) => router.push(sceneNames.BILL_PAYMENT_HISTORY),
      ),
    },
  ],
};
