import { useSyncExternalStore } from 'react';
import { ProgressBar } from '@/components/progress/ProgressBar';
import type { QuickAction } from '@/shared/products/moneyRequests';
import { nicknameOf } from '@/shared/products/transfers';
import { tokenCodeQuestions } from '@/state/actions/challenge/tokenCodeQuestions';
import { useAppSelector } from '@/state/hooks';
import { selectRecipient } from './draft';
import type { Sending } from './useSending';

type Props = {
  readonly quickAction: QuickAction;
  readonly phase: Sending['phase'];
  readonly handleSuccess: () => void;
};

/** Runs through the login, then the transfer or request. It makes way for a token code. */
export function QuickSendProgressBar({ quickAction, phase, handleSuccess }: Props) {
  const recipient = useAppSelector(selectRecipient);
  const questions = useSyncExternalStore(tokenCodeQuestions.listen, tokenCodeQuestions.read);
  const isUnderWay = phase !== 'editing' && phase !== 'done';

  return (
    <ProgressBar
      isVisible={isUnderWay && questions.length === 0}
      endpointData={[
        { completionTime: 10, hasSucceeded: phase === 'sending' || phase === 'sent' },
        { completionTime: 15, hasSucceeded: phase === 'sent' },
      ]}
      message={
        quickAction === 'QUICK_SEND'
          ? {
              beginning: 'Making sure',
              middle: recipient && nicknameOf(recipient),
              end: 'gets your gift securely...',
            }
          : { beginning: 'Sending your Quick Request...' }
      }
      handleSuccess={handleSuccess}
    />
  );
}
