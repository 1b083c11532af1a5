import { createSelector } from '@reduxjs/toolkit';
import { destinationType as types } from '@/shared/constants';
import { bankNow } from '@/shared/dates/bankTime';
import { businessDaysBy, processingDay } from '@/shared/dates/cutOffWindow';
import { type DateValue, dateTimeFormats } from '@/shared/dates/dates';
import {
  getDestinationId,
  isAtOtherBank,
  isOtherBank,
  isOwnAccount,
} from '@/shared/products/transfers';
import type { BankAccount } from '@/shared/types/accounts';
import type { Transfer, TransferDestination } from '@/shared/types/transfers';
import type { AppState } from '../rootReducer';
import { selectBankAccounts, selectLatest } from './accounts';
import { selectTransferTerms } from './features';

/** The account that pays, with the balance that the bank told last. */
export function selectTransferSource(state: AppState): BankAccount | null {
  const { sourceAccount } = state.transfer;
  return sourceAccount && selectLatest(state, sourceAccount);
}

/** Where the money goes, as the bank told last. It goes by the id alone, whatever else was shown. */
export const selectTransferDestination = createSelector(
  [
    ({ transfer }: AppState) => transfer.destinationAccount,
    selectBankAccounts,
    ({ ownBankBeneficiaries }: AppState) => ownBankBeneficiaries.beneficiaries,
    ({ beneficiaries }: AppState) => beneficiaries.otherBeneficiaries,
  ],
  (chosen, ownAccounts, atThisBank, atOtherBanks): TransferDestination | null => {
    if (!chosen) return null;
    const beneficiaries = isAtOtherBank(chosen) ? atOtherBanks : atThisBank;
    const told: readonly TransferDestination[] = isOwnAccount(chosen) ? ownAccounts : beneficiaries;
    return told.find(it => getDestinationId(it) === getDestinationId(chosen)) ?? chosen;
  },
);

/** What the chosen way to another bank costs, in Jamaican dollars. */
export function includeFee(state: AppState): number {
  const { destinationType } = state.transfer;
  const { ach, rtgs } = selectTransferTerms(state);
  if (!isOtherBank(destinationType)) return 0;
  return destinationType === types.EXTERNAL_RTGS ? rtgs.fee : ach.fee;
}

export const selectBusinessDays = ({ businessDate }: AppState) =>
  businessDaysBy(bankNow(), businessDate);

/** The day that the form shows, the customer confirms and the bank is told. */
export function selectTransferDay(state: AppState): DateValue {
  const { destinationType } = state.transfer;
  const now = bankNow();
  return isOtherBank(destinationType)
    ? processingDay(now, destinationType, selectTransferTerms(state), selectBusinessDays(state))
    : now;
}

/** What would go to the bank; nothing while an account or the way to another bank is still to be chosen. */
export function selectTransfer(state: AppState): Transfer | undefined {
  const { sourceAccount, destinationAccount, destinationType } = state.transfer;
  const isInternal =
    destinationType === types.INTERNAL_OWN || destinationType === types.INTERNAL_OTHER;
  if (!sourceAccount || !destinationAccount) return undefined;
  if (!isInternal && !isOtherBank(destinationType)) return undefined;

  const { amount, transferCurrency, remarks } = state.transfer;
  return {
    fromAccountNumber: sourceAccount.accountNumber,
    destination: getDestinationId(destinationAccount),
    destinationType,
    amount,
    transferCurrency,
    remarks,
    effectiveDate: selectTransferDay(state).format(dateTimeFormats.date.transfer) ?? '',
  };
}
