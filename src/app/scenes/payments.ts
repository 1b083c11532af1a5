import type { SceneAction } from '@/navigation/Scene';
import type { Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { AddRecurringBillPayment } from '@/screens/bills/autoPayments/form/AddRecurringBillPayment';
import { EditRecurringBillPayment } from '@/screens/bills/autoPayments/form/EditRecurringBillPayment';
import { RecurringBillPaymentContainer } from '@/screens/bills/autoPayments/lists/RecurringBillPaymentContainer';
import { PayCreditCardBill } from '@/screens/bills/cardBill/PayCreditCardBill';
import { BillPaymentHistory } from '@/screens/bills/history/BillPaymentHistory';
import { AddNewPayee } from '@/screens/bills/payees/adding/AddNewPayee';
import { SelectMerchant } from '@/screens/bills/payees/adding/SelectMerchant';
import { EditPayee } from '@/screens/bills/payees/managing/EditPayee';
import { ManageBillPay } from '@/screens/bills/payees/managing/ManageBillPay';
import { ManagePayees } from '@/screens/bills/payees/managing/ManagePayees';
import { BillPaymentContainer } from '@/screens/bills/paying/BillPaymentContainer';
import { logEvent } from '@/shared/analytics/analytics';
import { ask, goBack, goHome, leaveCreditCardBill, leaveTransaction } from './actions';

const closeAutoPayments: SceneAction = tools => {
  logEvent('Recurring_Payment_Cancel_Btn');
  goHome(tools);
};

export const paymentsScenes = {
  [sceneNames.ADD_NEW_PAYEE]: {
    screen: () => AddNewPayee,
    title: 'ADD PAYEE',
    keyboardMode: 'pan',
    left: 'back',
    close: ask('CancelAddPayee'),
  },
  [sceneNames.EDIT_PAYEE]: {
    screen: () => EditPayee,
    title: 'EDIT PAYEE',
    left: 'back',
    back: ask('CancelEditPayee'),
    close: ask('CancelEditPayee'),
  },
  [sceneNames.BILL_PAYMENT]: {
    screen: () => BillPaymentContainer,
    title: 'BILL PAYMENT',
    left: 'back',
    back: leaveTransaction,
    close: ask('CancelTransactionModal'),
  },
  [sceneNames.BILL_PAYMENT_NO_BACK]: {
    screen: () => BillPaymentContainer,
    title: 'BILL PAYMENT',
    back: leaveTransaction,
    close: ask('CancelTransactionModal'),
  },
  [sceneNames.BILL_PAYMENT_HISTORY]: {
    screen: () => BillPaymentHistory,
    title: 'BILL PAYMENT HISTORY',
    close: goBack,
  },
  [sceneNames.MANAGE_BILL_PAY]: { screen: () => ManageBillPay, title: 'EDIT/DELETE', left: 'back' },
  [sceneNames.MANAGE_PAYEES]: {
    screen: () => ManagePayees,
    title: 'EDIT/DELETE PAYEE',
    left: 'back',
    back: goHome,
  },
  [sceneNames.PAY_CREDIT_CARD_BILL]: {
    screen: () => PayCreditCardBill,
    title: 'PAY CREDIT CARD BILL',
    left: 'back',
    back: leaveCreditCardBill,
  },
  [sceneNames.SELECT_MERCHANT]: {
    screen: () => SelectMerchant,
    title: 'ADD PAYEE',
    back: ask('CancelAddPayee'),
    close: ask('CancelAddPayee'),
  },
  [sceneNames.ADD_RECURRING_BILL_PAYMENT]: {
    screen: () => AddRecurringBillPayment,
    title: 'SET-UP AUTO-PAYMENT',
    close: ask('CancelAddRecurringPaymentModal'),
  },
  [sceneNames.EDIT_RECURRING_BILL_PAYMENT]: {
    screen: () => EditRecurringBillPayment,
    title: 'EDIT AUTO-PAYMENT',
    back: ask('CancelEditRecurringBillPayment'),
    close: ask('CancelEditRecurringBillPayment'),
  },
  [sceneNames.RECURRING_BILL_PAYMENTS]: {
    screen: () => RecurringBillPaymentContainer,
    title: 'AUTO-PAYMENT',
    close: closeAutoPayments,
  },
} satisfies Scenes;
