/*
 * Leads a top-up through three phases: choosing, sending and sent. Sending ends in a receipt, or
 * without one goes back to choosing with the stored choices left alone. The screen then calls the
 * success handler, which opens the summary and clears the choices.
 */
import { useState } from 'react';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { TopUp } from '@/shared/types/payments';
import type { TopUpReceipt } from '@/shared/types/receipts';
import { clearMobileTopUp } from '@/state/actions/topUp/topUp';
import { useAppDispatch } from '@/state/hooks';
import { sendTopUp } from './sendTopUp';

/**
 * The receipt exists only in the "sent" phase, so code must check the phase before it can read it.
 */
type Sending =
  | { readonly phase: 'choosing' }
  | { readonly phase: 'sending'; readonly topUp: TopUp }
  | { readonly phase: 'sent'; readonly topUp: TopUp; readonly receipt: TopUpReceipt };

/** A top-up's way from the press on "Send" to its receipt. */
export function useSending() {
  const dispatch = useAppDispatch();
  const [sending, setSending] = useState<Sending>({ phase: 'choosing' });

  return {
    sending,
    async handleMobileTopUp(topUp: TopUp) {
      setSending({ phase: 'sending', topUp });
      const receipt = await dispatch(sendTopUp(topUp));
      setSending(receipt ? { phase: 'sent', topUp, receipt } : { phase: 'choosing' });
    },
    handleMobileTopUpSuccess() {
      // Without a receipt there is nothing to show, so a call in another phase does nothing.
      if (sending.phase !== 'sent') return;
      router.push(sceneNames.TRANSACTION_SUMMARY, {
        transactionType: 'mobileTopUp',
        summaryData: [sending.receipt],
      });
      // Paid once, it must not stand ready again under the arriving receipt.
      dispatch(clearMobileTopUp());
      setSending({ phase: 'choosing' });
    },
  };
}
