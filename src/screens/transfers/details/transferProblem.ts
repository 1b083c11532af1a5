import { sceneNames } from '@/routing/sceneNames';
import { isAtOtherBank } from '@/shared/products/transfers';
import { patterns } from '@/shared/texts/patterns';
import type { AppState } from '@/state/rootReducer';
import { selectTransferFault } from '@/state/selectors/transferFault';

export const noteProblem = (note: string): string | undefined =>
  patterns.validCharacters.regex.test(note)
    ? 'Invalid note. Must contain only alphanumeric characters.'
    : undefined;

/** Why the details can't be confirmed yet. A `fault` is the one that the error bar is telling. */
export function selectTransferProblem(state: AppState): 'fault' | 'amount' | 'note' | undefined {
  const { amount, remarks, destinationAccount } = state.transfer;
  const smallestAmount = destinationAccount && isAtOtherBank(destinationAccount) ? 1 : 0.01;
  if (selectTransferFault(state, sceneNames.TRANSACTION_DETAILS)) return 'fault';
  if (amount < smallestAmount) return 'amount';
  return noteProblem(remarks) ? 'note' : undefined;
}
