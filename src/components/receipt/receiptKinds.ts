import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import type { ReceiptStatus, ReceiptType } from '@/shared/types/receipts';

/** A status without a title of its own takes the pending one. */
type ByStatus = { readonly Success: string; readonly Pending: string; readonly Failed?: string };

type ReceiptKind = {
  /** One title for what is certain once there is a receipt, else one for each status. */
  readonly title: string | ByStatus;
  /** Begins the names of the events that its buttons report. */
  readonly event: string;
  /** What a shared receipt is called by. */
  readonly name?: string;
  readonly again?: {
    readonly caption: string;
    readonly icon: ImageComponent;
    /** The next one starts from what this one leaves in the store: it pays from the same account. */
    readonly keepsTransaction?: boolean;
  };
  readonly shareCaption?: string;
  readonly backCaption?: string;
};

const { transferDark, quickSendDark } = images;

export const receiptKinds: Readonly<Record<ReceiptType, ReceiptKind>> = {
  transfer: {
    title: 'Successfully Sent!',
    event: 'Transfer',
    name: 'Transfer',
    again: { caption: 'Transfer Again', icon: transferDark, keepsTransaction: true },
  },
  billPayment: {
    title: {
      Success: 'Payment Successful!',
      Pending: 'Payment is Being Processed',
      Failed: 'Payment Failed',
    },
    event: 'Bill_Payment',
    name: 'Bill Payment',
    again: { caption: 'Pay Another Bill', icon: images.billPaymentDark, keepsTransaction: true },
  },
  autoPayment: {
    title: 'Auto-Payment Created',
    event: 'Auto_Payment',
    name: 'Recurring Payment',
    again: { caption: 'Set-Up Another', icon: transferDark },
  },
  mobileTopUp: {
    title: { Success: 'Top-Up is On Its Way!', Pending: 'Top-Up is Being Processed' },
    event: 'Top_Up',
    name: 'Prepaid Top-Up',
    again: { caption: 'Top-Up Again', icon: images.mobileTopUpDarkLarge },
  },
  quickSend: {
    title: 'Successfully Sent!',
    event: 'Quick_Send',
    name: 'Quick Send',
    again: { caption: 'Send Again', icon: quickSendDark },
    backCaption: 'Back to Login',
  },
  quickRequest: {
    title: 'Request Successfully Sent!',
    event: 'Quick_Request',
    name: 'Quick Request',
    again: { caption: 'Request Again', icon: quickSendDark },
    backCaption: 'Back to Login',
  },
  newAccountOpening: {
    title: { Success: 'Account Successfully Opened', Pending: 'Application Received' },
    event: 'New_Account_Opening',
    name: 'Open New Account',
    again: { caption: 'Open Another Account', icon: images.openNewBankAccountIconDark },
    shareCaption: 'Save Details',
  },
  liveChat: { title: 'Live Chat Ended', event: 'Live_Chat' },
};

const statuses: readonly string[] = ['Success', 'Pending', 'Failed'] satisfies ReceiptStatus[];
export const isStatus = (text: string): text is ReceiptStatus => statuses.includes(text);

/** A word that the bank doesn't use for its payments proves none, so such a payment is pending. */
export function readStatus(type: ReceiptType, status: string): ReceiptStatus {
  if (isStatus(status)) return status;
  return typeof receiptKinds[type].title === 'string' ? 'Success' : 'Pending';
}

export function getReceiptTitle(type: ReceiptType, status: ReceiptStatus): string {
  const { title } = receiptKinds[type];
  return typeof title === 'string' ? title : (title[status] ?? title.Pending);
}
