import type { BankApi } from '@/networkRequests/BankApi';
import { isEmptyError, statusOf } from '@/shared/errors';
import type { RequestGroup } from '../action';
import type { Thunk } from '../thunk';
import { serverError } from './global/global';
import { type Outcome, request } from './request';

export const rejections = ['400', '404', '409'];
export const serverFaults = ['500', '502'];

/**
 * Writes a change to the payees or the beneficiaries, which may need a token code. It raises the
 * server error after no answer, and after the given statuses.
 */
export function listChange<Change>(
  group: RequestGroup,
  call: (api: BankApi, change: Change) => Promise<void>,
  serverErrors = [...rejections, ...serverFaults],
) {
  // The bank answers nothing of use, so SUCCESS carries the change, for the lists to follow.
  const carryOut = async (api: BankApi, change: Change) => {
    await call(api, change);
    return change;
  };
  const send = request(group, carryOut, { loader: true, sensitive: true });
  return (change: Change): Thunk<Promise<Outcome<unknown>>> =>
    async dispatch => {
      const outcome = await dispatch(send(change));
      if (outcome.ok || outcome.reason !== 'failed') return outcome;

      const { error } = outcome;
      if (isEmptyError(error) || serverErrors.includes(statusOf(error))) dispatch(serverError());
      return outcome;
    };
}
