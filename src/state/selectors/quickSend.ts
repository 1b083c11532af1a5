import type { BankAccount } from '@/shared/types/accounts';
import type { AppState } from '../rootReducer';

/** Whether an account that the phone has kept is this customer's. Without an owner, their own list tells. */
export const selectOwnsAccount = (
  { auth, finacleAccounts }: AppState,
  { crmId, accountNumber }: BankAccount,
): boolean =>
  crmId
    ? crmId === auth.crmId
    : finacleAccounts.allAccounts.some(own => own.accountNumber === accountNumber);

/** Whether Quick Send on this phone is another customer's, whose lists must stay theirs. */
export const selectIsQuickSendAnothers = (state: AppState): boolean => {
  const { quickSendAccount } = state.quickSend;
  return quickSendAccount !== null && !selectOwnsAccount(state, quickSendAccount);
};

/** Whether Quick Send is on, and was set up by the customer whose session this is. */
export function selectOwnsQuickSend(state: AppState): boolean {
  const { isEnabled, quickSendAccount } = state.quickSend;
  return (
    isEnabled === true && quickSendAccount !== null && selectOwnsAccount(state, quickSendAccount)
  );
}
