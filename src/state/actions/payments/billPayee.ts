import { requestTypes } from '../../actionTypes';
import { request } from '../request';

export const getBillPayees = request(requestTypes('GET_BILL_PAYEES'), api => api.getBillPayees(), {
  serverError: 'every',
});
