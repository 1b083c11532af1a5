import { creator } from '../../action';
import { actionTypes, requestTypes } from '../../actionTypes';
import { load, telling } from '../load';
import { ownRecords } from '../session/ownRecords';

const ownBank = requestTypes('GET_BENEFICIARY_DETAILS');

/** Loads the other customers of the bank to whom the customer sends money. */
export const getBeneficiariesQuietly = load(ownBank, api => api.getBeneficiaryDetails(), {
  check: ownRecords('/api/transfers/beneficiaries/'),
});

export const getBeneficiaryDetails = telling(getBeneficiariesQuietly);

/** Forgets how adding the last beneficiary went. */
export const clearBeneficiary = creator(actionTypes.CLEAR_BENEFICIARY);

/** Loads the customer's beneficiaries at other banks. */
export const getOtherBeneficiariesQuietly = load(
  requestTypes('GET_OTHER_BENEFICIARY_DETAILS'),
  api => api.getOtherBeneficiaryDetails(),
  { check: ownRecords('/api/transfers/beneficiaries/otherbank') },
);

export const getOtherBeneficiaryDetails = telling(getOtherBeneficiariesQuietly);

/** Loads the other banks, with their branches, that money can be sent to. */
export const getParticipatingBanks = load(
  actionTypes.ParticipatingBanks,
  api => api.getParticipatingOtherBanks(),
  { serverError: 'every' },
);
