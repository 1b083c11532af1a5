/*
 * Carries out a confirmed draft, either as a transfer or as a push notification that asks for
 * money, and writes the receipt. Both ways take the same draft and give undefined when they fail,
 * so the caller need not know which one ran. They also record the use of the recipient, which is
 * not waited for. The session must be open by the time this is dispatched.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import {
  updateRequestFrequency,
  updateTransferFrequency,
} from '@/shared/storage/frequentBeneficiaries';
import { toTitleWords } from '@/shared/texts/strings';
import type { PaymentReceipt } from '@/shared/types/receipts';
import { getFinacleAccounts } from '@/state/actions/accounts/getAccounts';
import { sendQuickRequestPushNotification } from '@/state/actions/quickSend/sendQuickRequestPushNotification';
import { initiateTransfer } from '@/state/actions/transfers/initiateTransfer';
import type { Thunk } from '@/state/thunk';
import type { QuickDraft } from './draft';

type Submission = (draft: QuickDraft) => Thunk<Promise<PaymentReceipt | undefined>>;

/** Returns the receipt once the bank has confirmed; the customer has been told anything else. */
export const submitQuickAction: Submission = draft =>
  draft.quickAction === 'QUICK_SEND' ? sendMoney(draft) : requestMoney(draft);

const sendMoney: Submission = draft => async dispatch => {
  const { source, recipient, amount, currency, remarks } = draft;
  // The destination is the beneficiary's id, not their account number. The date is taken from the
  // bank's clock and not from the phone's.
  const transfer = {
    fromAccountNumber: source.accountNumber,
    destination: recipient.id,
    destinationType: 'INTERNAL_OTHER',
    amount,
    transferCurrency: currency,
    remarks,
    effectiveDate: bankNow().format(dateTimeFormats.date.transfer) ?? '',
  } as const;
  const outcome = await dispatch(initiateTransfer(transfer, { isQuickSend: true }));
  // The way back from here leads through the inbox, and loads nothing for the home below it.
  if (router.has(sceneNames.ACCOUNT_LISTING)) void dispatch(getFinacleAccounts());
  // The reloading of the accounts has begun before this check, so it happens after an unsuccessful
  // transfer as well. Only a finished one gives a receipt and counts as a use.
  if (outcome.status !== 'done') return undefined;

  void updateTransferFrequency(transfer.destinationType, recipient);
  return { ...writeReceipt(draft), transactionId: outcome.transactionId };
};

const requestMoney: Submission = draft => async dispatch => {
  const { source, recipient, amount, remarks } = draft;
  // Counted as soon as the request is made, whatever becomes of the notification, whereas a
  // transfer counts only when done.
  void updateRequestFrequency(recipient);
  // The sender is the customer who asks, so the money would come into the source account from the
  // beneficiary's.
  const isSent = await dispatch(
    sendQuickRequestPushNotification({
      amount,
      beneficiaryAccountNumber: recipient.beneficiaryAccount,
      remark: remarks,
      senderAccountNumber: source.accountNumber,
    }),
  );
  return isSent ? writeReceipt(draft) : undefined;
};

/**
 * Written from the draft and not from the bank's answer, with a fixed status of success. It may
 * therefore be called only after the action has succeeded. A transfer adds its transaction id
 * afterwards; a request has none.
 */
function writeReceipt(draft: QuickDraft): PaymentReceipt {
  const { source, recipient, amount, currency, remarks } = draft;
  return {
    status: 'Success',
    amount,
    currency,
    source: { accountName: toTitleWords(source.accountName), accountNumber: source.accountNumber },
    destination: {
      accountName: toTitleWords(recipient.beneficiaryName),
      accountNumber: recipient.beneficiaryAccount,
    },
    remarks,
    transactionDate: bankNow().format(dateTimeFormats.currentDateTimeFormat),
  };
}
