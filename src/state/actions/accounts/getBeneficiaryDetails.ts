import type { Beneficiary } from '../../../shared/types/transfers';
import { creator } from '../../action';
import { requestTypes } from '../../actionTypes';
import { request } from '../request';
import { ownRecords } from './ownRecords';

const group = requestTypes('GET_BENEFICIARY_DETAILS');

/** The other customers of the bank to whom the customer sends money. */
export const getBeneficiaryDetails = request(group, api => api.getBeneficiaryDetails(), {
  check: ownRecords('/api/transfers/beneficiaries/'),
  serverError: 'every',
});

/** Puts the list that the phone keeps in place of the bank's. */
export const getBeneficiaryDetailsSuccess = creator<readonly Beneficiary[]>(group.SUCCESS);
