import { logEvent } from '@/shared/analytics/analytics';
import { statusOf } from '@/shared/errors';
import { errorMessages } from '@/shared/texts/texts';
import type {
  BeneficiaryChanges,
  NewBeneficiary,
  OtherBeneficiaryChanges,
} from '@/shared/types/transfers';
import { actionTypes, requestTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { listChange } from '../listChange';
import type { Outcome } from '../request';
import { getOtherBeneficiaryDetails } from './beneficiaries';
import { updateQuickSendBeneficiaries } from './quickSendCopy';

type Change<Subject> = (subject: Subject) => Thunk<Promise<Outcome<unknown>>>;

/** After a change that worked, the list that it changed is loaded again. */
const reloading =
  <Subject>(reload: () => Thunk<unknown>, change: Change<Subject>): Change<Subject> =>
  subject =>
  async dispatch => {
    const outcome = await dispatch(change(subject));
    if (outcome.ok) dispatch(reload());
    return outcome;
  };

const refusals: Readonly<Record<string, string>> = {
  400: errorMessages.invalidAccountNumber,
  409: errorMessages.duplicateNickname,
};

const sendNewBeneficiary = listChange(
  requestTypes('ADD_BENEFICIARY'),
  (api, beneficiary: NewBeneficiary) => api.addBeneficiary(beneficiary),
  Object.keys(refusals),
);

/** The app's snack bar tells how it went. */
export const addBeneficiary: Change<NewBeneficiary> = beneficiary => async dispatch => {
  const isOtherBank = beneficiary.beneficiaryType === 'otherbank';
  const reload = isOtherBank ? getOtherBeneficiaryDetails : updateQuickSendBeneficiaries;
  const outcome = await dispatch(reloading(reload, sendNewBeneficiary)(beneficiary));

  if (outcome.ok) logEvent('ADD_BENEFICIARY_SUCCESS');
  const refusal = !outcome.ok && refusals[statusOf(outcome.error)];
  if (refusal) dispatch({ type: actionTypes.ADD_BENEFICIARY_FAILURE, payload: refusal });
  return outcome;
};

export const editBeneficiaries = reloading(
  updateQuickSendBeneficiaries,
  listChange(requestTypes('EDIT_BENEFICIARY'), (api, changes: BeneficiaryChanges) =>
    api.editBeneficiary(changes),
  ),
);

export const deleteBeneficiary = reloading(
  updateQuickSendBeneficiaries,
  listChange(requestTypes('DELETE_BENEFICIARY'), (api, id: number) => api.deleteBeneficiary(id)),
);

export const editOtherBankBeneficiaries = reloading(
  getOtherBeneficiaryDetails,
  listChange(requestTypes('EDIT_OTHER_BANK_BENEFICIARY'), (api, changes: OtherBeneficiaryChanges) =>
    api.editOtherBankBeneficiary(changes),
  ),
);

export const deleteOtherBankBeneficiary = reloading(
  getOtherBeneficiaryDetails,
  listChange(requestTypes('DELETE_OTHER_BANK_BENEFICIARY'), (api, id: number) =>
    api.deleteOtherBankBeneficiary(id),
  ),
);
