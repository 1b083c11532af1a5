/*
 * Leads a quick action from the press on the button to its receipt and tells the screen which
 * phase it is in. submit runs draft, confirmation, login and submission one after another, and
 * whatever stops them brings the form back to editing. With a receipt the phase becomes "sent",
 * and the screen moves it on with showReceipt.
 */
import { useState } from 'react';
import { watchScene } from '@/routing/watchScene';
import type { QuickAction } from '@/shared/products/moneyRequests';
import type { PaymentReceipt } from '@/shared/types/receipts';
import { quickActionUnderWay } from '@/state/actions/quickSend/quickActionUnderWay';
import { useAppDispatch } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';
import { confirmQuickAction, logInForQuickAction } from './confirmQuickAction';
import { selectDraft } from './draft';
import { submitQuickAction } from './submitQuickAction';

/** `sent` fills the progress bar, `done` shows the receipt. */
export type Sending =
  | { readonly phase: 'editing' | 'loggingIn' | 'sending' }
  | { readonly phase: 'sent' | 'done'; readonly receipt: PaymentReceipt };

const editing: Sending = { phase: 'editing' };

/** The way from the press on "Send" or "Request" to the receipt. */
export function useSending(quickAction: QuickAction) {
  const dispatch = useAppDispatch();
  const [sending, setSending] = useState(editing);

  const send: Thunk<Promise<PaymentReceipt | undefined>> = async (_, getState) => {
    // Taken once, before the customer confirms. What they confirm is thus what is sent, even if
    // the form changes in the meantime.
    const draft = selectDraft(getState(), quickAction);
    if (!draft) return undefined;
    const hasLeft = watchScene();
    const confirmation = await dispatch(confirmQuickAction(draft));
    // Leaving the scene stops the action only up to this point. Once the login has begun it runs
    // to its end.
    if (!confirmation || hasLeft()) return undefined;

    setSending({ phase: 'loggingIn' });
    if (!(await dispatch(logInForQuickAction(draft, confirmation)))) return undefined;
    setSending({ phase: 'sending' });
    return dispatch(submitQuickAction(draft));
  };

  return {
    sending,
    async submit() {
      const receipt = await dispatch(quickActionUnderWay.run(send));
      // Every way of failing gives undefined and so ends in editing, from whichever phase was
      // reached.
      setSending(receipt ? { phase: 'sent', receipt } : editing);
    },
    // Without a receipt nothing changes, so a call that comes after startOver can't bring an empty
    // receipt on screen.
    showReceipt: () => setSending(now => ('receipt' in now ? { ...now, phase: 'done' } : now)),
    startOver: () => setSending(editing),
  };
}
