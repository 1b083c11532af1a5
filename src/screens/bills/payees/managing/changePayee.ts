import { confirmChange } from '@/components/manage/confirmChange';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { BillPayee, BillPayeeChanges } from '@/shared/types/payments';
import { getMerchantFields } from '@/state/actions/payments/merchants';
import { deletePayee, updatePayee } from '@/state/actions/payments/payees';
import type { Thunk } from '@/state/thunk';

export const openEditPayee =
  (selectedPayee: BillPayee): Thunk<Promise<void>> =>
  async dispatch => {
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
  ({ payeeId, payeeNickname }: BillPayee): Thunk<Promise<void>> =>
  async dispatch => {
    if (!(await confirmChange('Delete', 'Payee', payeeNickname))) return;
    if ((await dispatch(deletePayee(payeeId))).ok) router.leave(sceneNames.EDIT_PAYEE);
  };
