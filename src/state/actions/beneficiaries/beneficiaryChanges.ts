import { logEvent } from '@/shared/analytics/analytics';
import { statusOf } from '@/shared/errors';
import { errorMessages } from '@/shared/texts/texts';
import type {
  AnyBeneficiary,
  BeneficiaryChanges,
  BeneficiaryId,
  NewBeneficiary,
  OtherBeneficiaryChanges,
} from '@/shared/types/transfers';
import { actionTypes, requestTypes } from '../../actionTypes';
import type { AppState } from '../../rootReducer';
import type { Thunk } from '../../thunk';
import { changeAtBank } from '../changeAtBank';
import type { Outcome } from '../request';
import { getOtherBeneficiariesQuietly } from './beneficiaries';
import { updateQuickSendBeneficiaries } from './quickSendCopy';

const ownBank = { reload: updateQuickSendBeneficiaries };
const otherBank = { reload: getOtherBeneficiariesQuietly };

const atThisBank = ({ ownBankBeneficiaries }: AppState) => ownBankBeneficiaries.beneficiaries;
const atOtherBanks = ({ beneficiaries }: AppState) => beneficiaries.otherBeneficiaries;

const hasOne = (list: readonly AnyBeneficiary[], wanted: object) =>
  list.some(it => Object.entries(wanted).every(([key, value]) => Reflect.get(it, key) === value));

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
    isMade: (state, { beneficiaryType, beneficiaryAccount, beneficiaryNickname }) =>
      beneficiaryType === 'otherbank'
        ? hasOne(atOtherBanks(state), { accountNumber: beneficiaryAccount, beneficiaryNickname })
        : hasOne(atThisBank(state), { beneficiaryAccount, beneficiaryNickname }),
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
  {
    ...ownBank,
    // The currency follows the account.
    isMade: (state, { beneficiaryCurrency, ...changes }) => hasOne(atThisBank(state), changes),
  },
);

export const deleteBeneficiary = changeAtBank(
  requestTypes('DELETE_BENEFICIARY'),
  (api, id: BeneficiaryId) => api.deleteBeneficiary(id),
  { ...ownBank, isMade: (state, id) => !hasOne(atThisBank(state), { id }) },
);

export const editOtherBankBeneficiaries = changeAtBank(
  requestTypes('EDIT_OTHER_BANK_BENEFICIARY'),
  (api, changes: OtherBeneficiaryChanges) => api.editOtherBankBeneficiary(changes),
  {
    ...otherBank,
    isMade: (state, { bankRefNo, ...changes }) => hasOne(atOtherBanks(state), changes),
  },
);

export const deleteOtherBankBeneficiary = changeAtBank(
  requestTypes('DELETE_OTHER_BANK_BENEFICIARY'),
  (api, id: BeneficiaryId) => api.deleteOtherBankBeneficiary(id),
  {
    ...otherBank,
    isMade: (state, beneficiaryId) => !hasOne(atOtherBanks(state), { beneficiaryId }),
  },
);
