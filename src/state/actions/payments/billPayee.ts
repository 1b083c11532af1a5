import { requestTypes } from '../../actionTypes';
import { load, telling } from '../load';

/** Loads everybody whom the customer pays, for screens that report a failure themselves. */
export const getBillPayeesQuietly = load(requestTypes('GET_BILL_PAYEES'), api =>
  api.getBillPayees(),
);

export const getBillPayees = telling(getBillPayeesQuietly);
