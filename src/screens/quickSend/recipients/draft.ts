import type { QuickAction } from '@/shared/products/moneyRequests';
import { specialCharactersProblem } from '@/shared/products/nicknames';
import { isSameDestination } from '@/shared/products/transfers';
import type { BankAccount } from '@/shared/types/accounts';
import type { Beneficiary } from '@/shared/types/transfers';
import type { AppState } from '@/state/rootReducer';
import { destinationFault } from '@/state/selectors/transferFault';

/** All that a Quick Send or a Quick Request needs. */
export type QuickDraft = {
  readonly quickAction: QuickAction;
  readonly source: BankAccount;
  readonly recipient: Beneficiary;
  readonly amount: number;
  readonly currency: string;
  readonly remarks: string;
};

const longestRemark = 50;

export const remarkProblems = (remarks: string): string[] =>
  [
    specialCharactersProblem(remarks),
    remarks.length > longestRemark ? `Maximun characters exceeded (${longestRemark})` : undefined,
  ].filter(problem => problem !== undefined);

/** The chosen beneficiary as the list has them now. */
export const selectRecipient = ({ quickSend, transfer }: AppState) =>
  quickSend.zavBeneficiaries.find(known => isSameDestination(transfer.destinationAccount, known));

/** Why no money can be sent to the chosen recipient. They can be asked for some all the same. */
export const selectRecipientProblem = (state: AppState, quickAction: QuickAction) =>
  quickAction === 'QUICK_SEND'
    ? destinationFault(state.quickSend.quickSendAccount, selectRecipient(state) ?? null)
    : undefined;

/** Undefined while something is missing or wrong. */
export function selectDraft(state: AppState, quickAction: QuickAction): QuickDraft | undefined {
  const { amount, transferCurrency: currency, remarks } = state.transfer;
  const source = state.quickSend.quickSendAccount;
  const recipient = selectRecipient(state);
  if (!source || !recipient || amount <= 0) return undefined;
  if (selectRecipientProblem(state, quickAction) || remarkProblems(remarks).length > 0)
    return undefined;
  return { quickAction, source, recipient, amount, currency, remarks };
}
