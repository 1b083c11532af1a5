import { creator } from '../../action';
import { actionTypes, requestTypes } from '../../actionTypes';
import { load } from '../load';
import { ownRecords } from '../session/ownRecords';

const ownBank = requestTypes('GET_BENEFICIARY_DETAILS');

/** The other customers of the bank to whom the customer sends money. */
export const getBeneficiaryDetails = load(ownBank, api => api.getBeneficiaryDetails(), {
  check: ownRecords('/api/transfers/beneficiaries/'),
  serverError: 'every',
});

/** Forgets how adding the last beneficiary went. */
export const clearBeneficiary = creator(actionTypes.CLEAR_BENEFICIARY);

/** Loads the customer's beneficiaries at other banks. */
export const getOtherBeneficiaryDetails = load(
  requestTypes('GET_OTHER_BENEFICIARY_DETAILS'),
  api => api.getOtherBeneficiaryDetails(),
  { check: ownRecords('/api/transfers/beneficiaries/otherbank'), serverError: 'every' },
);

/** Loads the other banks, with their branches, that money can be sent to. */
export const getParticipatingBanks = load(
  actionTypes.ParticipatingBanks,
  api => api.getParticipatingOtherBanks(),
  { serverError: 'every' },
);
