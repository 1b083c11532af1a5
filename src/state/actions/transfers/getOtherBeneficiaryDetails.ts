import { requestTypes } from '../../actionTypes';
import { ownRecords } from '../accounts/ownRecords';
import { request } from '../request';

/** Loads the customer's beneficiaries at other banks. */
export const getOtherBeneficiaryDetails = request(
  requestTypes('GET_OTHER_BENEFICIARY_DETAILS'),
  api => api.getOtherBeneficiaryDetails(),
  { check: ownRecords('/api/transfers/beneficiaries/otherbank'), serverError: 'every' },
);
