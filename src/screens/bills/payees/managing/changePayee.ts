/*
 * Holds the thunks behind editing and deleting a payee. Opening the form first fetches the
 * merchant's fields, while both changes ask for confirmation, wait for the request and leave the
 * edit screen only if it succeeded.
 */
import { confirmChange } from '@/components/manage/confirmChange';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { nameAmong } from '@/shared/products/payees';
import type { BillPayee, BillPayeeChanges } from '@/shared/types/payments';
import { getMerchantFields } from '@/state/actions/payments/merchants';
import { deletePayee, updatePayee } from '@/state/actions/payments/payees';
import { selectBillPayees } from '@/state/selectors/billPayment';
import type { Thunk } from '@/state/thunk';

export const openEditPayee =
  (selectedPayee: BillPayee): Thunk<Promise<void>> =>
  async dispatch => {
    // The payee's `bnfId` serves as the merchant id here. Without fields there is no form to
    // build, so the scene is not opened.
    const fields = await dispatch(getMerchantFields(selectedPayee.bnfId));
    if (fields) router.push(sceneNames.EDIT_PAYEE, { selectedPayee, fields });
  };

export const onUpdatePayee =
  (changes: BillPayeeChanges): Thunk<Promise<void>> =>
  async dispatch => {
    if (!(await confirmChange('Update', 'Payee', changes.payeeNickname))) return;
    if ((await dispatch(updatePayee(changes))).ok) router.leave(sceneNames.EDIT_PAYEE);
  };

export const onDeletePayee =
  (payee: BillPayee): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The name is looked up before the deletion, while the payee is still in the store, and among
    // all bill payees.
    const name = nameAmong(selectBillPayees(getState()), payee);
    if (!(await confirmChange('Delete', 'Payee', name))) return;
    if ((await dispatch(deletePayee(payee.payeeId))).ok) router.leave(sceneNames.EDIT_PAYEE);
  };
