import { isRecord } from '../isRecord';
import { textOf } from '../texts/strings';
import type { MoneyRequest } from '../types/notifications';

export type QuickAction = 'QUICK_SEND' | 'QUICK_REQUEST';

/** What Quick Send is opened with to answer a request. */
export type RequestedTransfer = {
  readonly quickAction: 'QUICK_SEND';
  readonly accountNumber: string;
  readonly senderName: { readonly firstName: string; readonly lastName: string };
  readonly transferAmount: string;
  readonly transferNote: string;
};

/** The request in the data of a message; undefined where that doesn't say whom to pay. */
export function readMoneyRequest(data: unknown): MoneyRequest | undefined {
  if (!isRecord(data) || !textOf(data.senderAccountNumber)) return undefined;
  return {
    amount: textOf(data.amount),
    remark: textOf(data.remark),
    senderAccountNumber: textOf(data.senderAccountNumber),
    senderFirstName: textOf(data.senderFirstName),
    senderLastName: textOf(data.senderLastName),
  };
}

/** The request that a push message carries, if it is of that type. */
export const moneyRequestIn = (data: unknown): MoneyRequest | undefined =>
  isRecord(data) && data.notificationType === 'quickRequest' ? readMoneyRequest(data) : undefined;

export const requestedTransfer = (request: MoneyRequest): RequestedTransfer => ({
  quickAction: 'QUICK_SEND',
  accountNumber: request.senderAccountNumber,
  senderName: { firstName: request.senderFirstName, lastName: request.senderLastName },
  transferAmount: request.amount,
  transferNote: request.remark,
});
