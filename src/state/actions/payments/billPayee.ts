import { requestTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { load } from '../load';
import type { Outcome } from '../request';

/** Loads everybody whom the customer pays, for screens that report a failure themselves. */
export const getBillPayeesQuietly = load(requestTypes('GET_BILL_PAYEES'), api =>
  api.getBillPayees(),
);

export const getBillPayees = (): Thunk<Promise<Outcome<unknown>>> => async dispatch => {
  const outcome = await dispatch(getBillPayeesQuietly());
  if (!outcome.ok && outcome.reason === 'failed') dispatch(serverError());
  return outcome;
};
