import type { Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { QuickSendAmount } from '@/screens/quickSend/amount/QuickSendAmount';
import { QuickSendRecipients } from '@/screens/quickSend/recipients/QuickSendRecipients';
import { AddBeneficiary } from '@/screens/transfers/beneficiaries/AddBeneficiary';
import { EditBeneficiary } from '@/screens/transfers/beneficiaries/EditBeneficiary';
import { ManageBeneficiaries } from '@/screens/transfers/beneficiaries/ManageBeneficiaries';
import { AccountSelector } from '@/screens/transfers/choosing/AccountSelector';
import { TransferAccounts } from '@/screens/transfers/choosing/TransferAccounts';
import { TransactionDetails } from '@/screens/transfers/details/TransactionDetails';
import {
  ask,
  leaveEditedBeneficiary,
  leaveQuickSend,
  leaveQuickSendRecipients,
  leaveTransaction,
  titleFor,
} from './actions';

export const transfersScenes = {
  [sceneNames.ADD_BENEFICIARY]: {
    screen: () => AddBeneficiary,
    title: 'ADD BENEFICIARY',
    back: ask('CancelAddBeneficiary'),
    close: ask('CancelAddBeneficiary'),
  },
  [sceneNames.ACCOUNT_SELECTOR]: {
    screen: () => AccountSelector,
    title: titleFor('PAY BILL FROM', 'TOPUP FROM', 'TRANSFER FROM'),
    back: ask('CancelTransactionModal'),
    close: ask('CancelTransactionModal'),
  },
  [sceneNames.EDIT_BENEFICIARY]: {
    screen: () => EditBeneficiary,
    title: 'EDIT BENEFICIARY',
    back: leaveEditedBeneficiary,
    close: ask('CancelEditBeneficiary'),
  },
  [sceneNames.EDIT_OTHER_BANK_BENEFICIARY]: {
    screen: () => EditBeneficiary,
    title: 'EDIT OTHER BANK BENEFICIARY',
    back: leaveEditedBeneficiary,
    close: ask('CancelEditBeneficiary'),
  },
  [sceneNames.MANAGE_BENEFICIARIES]: {
    screen: () => ManageBeneficiaries,
    title: 'EDIT/DELETE BENEFICIARY',
    left: 'back',
  },
  [sceneNames.QUICK_SEND_AMOUNT]: {
    screen: () => QuickSendAmount,
    title: 'Quick Send',
    subtitle: 'Step 1 of 2',
    left: 'back',
    back: leaveQuickSend,
  },
  [sceneNames.QUICK_SEND_RECIPIENTS]: {
    screen: () => QuickSendRecipients,
    title: 'Quick Send',
    subtitle: 'Step 2 of 2',
    left: 'back',
    back: leaveQuickSendRecipients,
  },
  [sceneNames.TRANSFER_ACCOUNTS_LISTING]: {
    screen: () => TransferAccounts,
    title: 'TRANSFER TO',
    left: 'back',
    back: leaveTransaction,
    close: ask('CancelTransactionModal'),
  },
  [sceneNames.TRANSFER_ACCOUNTS_LISTING_NO_BACK]: {
    screen: () => TransferAccounts,
    title: 'TRANSFER TO',
    back: leaveTransaction,
    close: ask('CancelTransactionModal'),
  },
  [sceneNames.TRANSACTION_DETAILS]: {
    screen: () => TransactionDetails,
    title: titleFor('PAY BILL', 'TOPUP', 'MAKE TRANSFER'),
    left: 'back',
    close: ask('CancelTransactionModal'),
  },
} satisfies Scenes;
