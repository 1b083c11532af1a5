/*
 * Holds what happens after a recipient's buttons are pressed. Each thunk logs the press first, so
 * cancelled attempts are counted too. Updating and deleting then wait for confirmation, call the
 * bank, log the outcome and leave the edit scene only on success.
 */
import { confirmChange } from '@/components/manage/confirmChange';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import type { BillPayee, BillPayeeChanges } from '@/shared/types/payments';
import { getMerchantFields } from '@/state/actions/payments/merchants';
import { deletePayee, updatePayee } from '@/state/actions/payments/payees';
import type { Thunk } from '@/state/thunk';

export const openEditRecipient =
  (selectedRecipient: BillPayee): Thunk<Promise<void>> =>
  async dispatch => {
    logEvent('Edit_Top_Up_Recipient_Btn_On_Manage_Page');
    // The edit scene can't be drawn without the merchant's fields, so they are fetched before it
    // is pushed. If none come back, the customer stays on the list.
    const fields = await dispatch(getMerchantFields(selectedRecipient.bnfId));
    if (fields) router.push(sceneNames.EDIT_MOBILE_TOP_UP_RECIPIENT, { selectedRecipient, fields });
  };

export const onUpdateRecipient =
  (changes: BillPayeeChanges): Thunk<Promise<void>> =>
  async dispatch => {
    logEvent('Edit_Top_Up_Recipient_Btn_On_Edit_Page');
    // Declining ends here, before anything is sent.
    if (!(await confirmChange('Update', 'Recipient', changes.payeeNickname))) return;

    const { ok } = await dispatch(updatePayee(changes));
    // The ending is S when the call succeeded and E when it didn't.
    logEvent(`R_Edit_Top_Up_Recipient_${ok ? 'S' : 'E'}`);
    if (ok) router.leave(sceneNames.EDIT_MOBILE_TOP_UP_RECIPIENT);
  };

/**
 * `page` affects only the event's name, as in `Del_Top_Up_Recipient_Btn_Manage_Page`.
 */
export const onDeleteRecipient =
  ({ payeeId, payeeNickname }: BillPayee, page: 'Manage' | 'Edit'): Thunk<Promise<void>> =>
  async dispatch => {
    logEvent(`Del_Top_Up_Recipient_Btn_${page}_Page`);
    const ending = 'from your list of recipients';
    if (!(await confirmChange('Delete', 'Recipient', payeeNickname, ending))) return;

    const { ok } = await dispatch(deletePayee(payeeId));
    logEvent(`R_Delete_Top_Up_Recipient_${ok ? 'S' : 'E'}`);
    if (ok) router.leave(sceneNames.EDIT_MOBILE_TOP_UP_RECIPIENT);
  };
