import type { BankApi } from '@/networkRequests/BankApi';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { statusOf } from '@/shared/errors';
import type { RequestGroup } from '../action';
import type { AppState } from '../rootReducer';
import type { Thunk } from '../thunk';
import { forgetMessages } from './global/forgetMessages';
import { serverError } from './global/global';
import { behindLoader } from './global/loader';
import { look } from './look';
import { cancelled, type Outcome, request } from './request';
import { watchSession } from './watchSession';

type Options<Change> = {
  /** Loads anew what the bank has changed, or may have. */
  readonly reload: (change: Change) => Thunk<unknown>;
  /** Nothing else has changed than what SUCCESS says, so that only a failure needs the reload. */
  readonly isAnswerEnough?: boolean;
  /** Whether the change shows after the reload. Then it has succeeded, and only its answer was lost. */
  readonly isMade?: (state: AppState, change: Change) => boolean;
  /** The statuses that the caller explains in its own words; the others raise the server error. */
  readonly explained?: readonly string[];
  /** False where a 409 is told as it stands. Else it may come from this very change, made unheard before. */
  readonly looksAtConflict?: boolean;
  /** False where the caller tells of every failure. */
  readonly serverError?: boolean;
  /** False where the bank asks for no token code. */
  readonly sensitive?: boolean;
  readonly showsLoader?: () => boolean;
};

/** Writes a change to what the bank keeps for the customer: a list, a card, a setting. */
export function changeAtBank<Change>(
  group: RequestGroup,
  call: (api: BankApi, change: Change) => Promise<unknown>,
  {
    reload,
    isAnswerEnough = false,
    isMade = () => false,
    explained = [],
    looksAtConflict = true,
    serverError: raisesError = true,
    sensitive = true,
    showsLoader = () => true,
  }: Options<NoInfer<Change>>,
) {
  // The bank answers nothing of use, so SUCCESS carries the change, for the state to follow.
  const carryOut = async (api: BankApi, change: Change) => {
    await call(api, change);
    return change;
  };
  return (change: Change): Thunk<Promise<Outcome<Change>>> =>
    async (dispatch, getState) => {
      const isLoggedOut = watchSession(getState);
      const loader = showsLoader();
      // What goes out by itself takes neither a message away nor the keyboard.
      if (loader) {
        // On an iPhone it would hide the bar that reports a refusal.
        dismissKeyboard();
        dispatch(forgetMessages());
      }
      const outcome = await dispatch(request(group, carryOut, { loader, sensitive })(change));
      if (outcome.ok) {
        if (!isAnswerEnough) dispatch(reload(change));
        return outcome;
      }
      const status = statusOf(outcome.error);
      const isExplained = explained.includes(status);
      const isConflict = status === '409' && looksAtConflict;
      if (outcome.reason !== 'failed' || (isExplained && !isConflict)) return outcome;

      // What has failed may have been carried out all the same, and would be done a second time.
      const looking = look(reload(change));
      await dispatch(loader ? behindLoader(looking) : looking);
      if (isLoggedOut()) return cancelled;
      if (isMade(getState(), change)) {
        dispatch({ type: group.SUCCESS, payload: change });
        return { ok: true, data: change };
      }
      if (raisesError && !isExplained) dispatch(serverError());
      return outcome;
    };
}
