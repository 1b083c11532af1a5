import type { KeptForQuickSend } from '@/shared/storage/quickSendStore';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** Null until the phone has been asked. */
type QuickSend = Omit<KeptForQuickSend, 'isEnabled'> & { readonly isEnabled: boolean | null };

const unread: QuickSend = {
  isEnabled: null,
  quickSendAccount: null,
  zavBeneficiaries: [],
  frequentTransferZavBeneficiaries: [],
  frequentRequestBeneficiaries: [],
};

/** What this phone keeps for Quick Send. It stands apart from the lists of whoever is logged in. */
export const quickSend = slice(unread, {
  [actionTypes.QUICK_SEND_LOADED]: (kept: KeptForQuickSend) => kept,
});
