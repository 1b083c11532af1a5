import type { SceneAction } from '../../navigation/Scene';
import type { Scenes } from '../../navigation/SceneStack';
import { sceneNames } from '../../navigation/sceneNames';
import { logEvent } from '../../shared/analytics';
import { ask, goBack, goHome, leaveCreditCardBill, leaveTransaction } from './actions';
import { SceneToCome as later } from './SceneToCome';

const closeAutoPayments: SceneAction = tools => {
  logEvent('Recurring_Payment_Cancel_Btn');
  goHome(tools);
};

export const paymentsScenes = {
  [sceneNames.ADD_NEW_PAYEE]: {
    screen: later,
    title: 'ADD PAYEE',
    left: 'back',
    close: ask('CancelAddPayee'),
  },
  [sceneNames.EDIT_PAYEE]: {
    screen: later,
    title: 'EDIT PAYEE',
    left: 'back',
    back: ask('CancelEditPayee'),
    close: ask('CancelEditPayee'),
  },
  [sceneNames.BILL_PAYMENT]: {
    screen: later,
    title: 'BILL PAYMENT',
    left: 'back',
    back: leaveTransaction,
    close: ask('CancelTransactionModal'),
  },
  [sceneNames.BILL_PAYMENT_NO_BACK]: {
    screen: later,
    title: 'BILL PAYMENT',
    back: leaveTransaction,
    close: ask('CancelTransactionModal'),
  },
  [sceneNames.BILL_PAYMENT_HISTORY]: {
    screen: later,
    title: 'BILL PAYMENT HISTORY',
    close: goBack,
  },
  [sceneNames.MANAGE_BILL_PAY]: { screen: later, title: 'EDIT/DELETE', left: 'back' },
  [sceneNames.MANAGE_PAYEES]: {
    screen: later,
    title: 'EDIT/DELETE PAYEE',
    left: 'back',
    back: goHome,
  },
  [sceneNames.PAY_CREDIT_CARD_BILL]: {
    screen: later,
    title: 'PAY CREDIT CARD BILL',
    left: 'back',
    back: leaveCreditCardBill,
  },
  [sceneNames.SELECT_MERCHANT]: {
    screen: later,
    title: 'ADD PAYEE',
    back: ask('CancelAddPayee'),
    close: ask('CancelAddPayee'),
  },
  [sceneNames.ADD_RECURRING_BILL_PAYMENT]: {
    screen: later,
    title: 'SET-UP AUTO-PAYMENT',
    close: ask('CancelAddRecurringPaymentModal'),
  },
  [sceneNames.EDIT_RECURRING_BILL_PAYMENT]: {
    screen: later,
    title: 'EDIT AUTO-PAYMENT',
    back: ask('CancelEditRecurringBillPayment'),
    close: ask('CancelEditRecurringBillPayment'),
  },
  [sceneNames.RECURRING_BILL_PAYMENTS]: {
    screen: later,
    title: 'AUTO-PAYMENT',
    close: closeAutoPayments,
  },
} satisfies Scenes;
