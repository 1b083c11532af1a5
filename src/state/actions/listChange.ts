import type { BankApi } from '@/networkRequests/BankApi';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { statusOf } from '@/shared/errors';
import type { RequestGroup } from '../action';
import type { Thunk } from '../thunk';
import { serverError } from './global/global';
import { type Outcome, request } from './request';

type Options<Change> = {
  /** Loads the changed list again, once the bank has made the change, or may have. */
  readonly reload: (change: Change) => Thunk<unknown>;
  /** The statuses that the caller explains in its own words; the others raise the server error. */
  readonly explained?: readonly string[];
};

/** Writes a change to the payees or the beneficiaries, which may need a token code. */
export function listChange<Change>(
  group: RequestGroup,
  call: (api: BankApi, change: Change) => Promise<void>,
  { reload, explained = [] }: Options<NoInfer<Change>>,
) {
  // The bank answers nothing of use, so SUCCESS carries the change, for the lists to follow.
  const carryOut = async (api: BankApi, change: Change) => {
    await call(api, change);
    return change;
  };
  const send = request(group, carryOut, { loader: true, sensitive: true });
  return (change: Change): Thunk<Promise<Outcome<unknown>>> =>
    async dispatch => {
      // On an iPhone the keyboard would hide the bar that reports a refusal.
      dismissKeyboard();
      const outcome = await dispatch(send(change));
      if (!outcome.ok) {
        if (outcome.reason !== 'failed' || explained.includes(statusOf(outcome.error))) {
          return outcome;
        }
        dispatch(serverError());
      }
      // What has failed may have been carried out all the same, and would be done a second time.
      dispatch(reload(change));
      return outcome;
    };
}
