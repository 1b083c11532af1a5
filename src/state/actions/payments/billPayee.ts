import { requestTypes } from '../../actionTypes';
import { request } from '../request';

const types = requestTypes('GET_BILL_PAYEES');

/** Loads everybody whom the customer pays. */
export const getBillPayees = request(types, api => api.getBillPayees(), { serverError: 'every' });

/** The same, for screens that tell of a failure themselves. */
export const getBillPayeesQuietly = request(types, api => api.getBillPayees());
