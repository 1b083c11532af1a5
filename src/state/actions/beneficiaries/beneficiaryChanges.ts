import { logEvent } from '@/shared/analytics/analytics';
import { statusOf } from '@/shared/errors';
import { errorMessages } from '@/shared/texts/texts';
import type {
  BeneficiaryChanges,
  BeneficiaryId,
  NewBeneficiary,
  OtherBeneficiaryChanges,
} from '@/shared/types/transfers';
import { actionTypes, requestTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { changeAtBank } from '../changeAtBank';
import type { Outcome } from '../request';
import { getOtherBeneficiaryDetails } from './beneficiaries';
import { updateQuickSendBeneficiaries } from './quickSendCopy';

const ownBank = { reload: updateQuickSendBeneficiaries };
const otherBank = { reload: getOtherBeneficiaryDetails };

const refusals: Readonly<Record<string, string>> = {
  400: errorMessages.invalidAccountNumber,
  409: errorMessages.duplicateNickname,
};

const sendNewBeneficiary = changeAtBank(
  requestTypes('ADD_BENEFICIARY'),
  (api, beneficiary: NewBeneficiary) => api.addBeneficiary(beneficiary),
  {
    reload: ({ beneficiaryType }) =>
      (beneficiaryType === 'otherbank' ? otherBank : ownBank).reload(),
    explained: Object.keys(refusals),
  },
);

/** The app's snack bar tells how it went. */
export const addBeneficiary =
  (beneficiary: NewBeneficiary): Thunk<Promise<Outcome<unknown>>> =>
  async dispatch => {
    const outcome = await dispatch(sendNewBeneficiary(beneficiary));
    if (outcome.ok) logEvent('ADD_BENEFICIARY_SUCCESS');
    const refusal = !outcome.ok && refusals[statusOf(outcome.error)];
    if (refusal) dispatch({ type: actionTypes.ADD_BENEFICIARY_FAILURE, payload: refusal });
    return outcome;
  };

export const editBeneficiaries = changeAtBank(
  requestTypes('EDIT_BENEFICIARY'),
  (api, changes: BeneficiaryChanges) => api.editBeneficiary(changes),
  ownBank,
);

export const deleteBeneficiary = changeAtBank(
  requestTypes('DELETE_BENEFICIARY'),
  (api, id: BeneficiaryId) => api.deleteBeneficiary(id),
  ownBank,
);

export const editOtherBankBeneficiaries = changeAtBank(
  requestTypes('EDIT_OTHER_BANK_BENEFICIARY'),
  (api, changes: OtherBeneficiaryChanges) => api.editOtherBankBeneficiary(changes),
  otherBank,
);

export const deleteOtherBankBeneficiary = changeAtBank(
  requestTypes('DELETE_OTHER_BANK_BENEFICIARY'),
  (api, id: BeneficiaryId) => api.deleteOtherBankBeneficiary(id),
  otherBank,
);
