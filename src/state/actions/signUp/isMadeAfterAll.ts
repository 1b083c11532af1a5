import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import type { Outcome } from '../request';

/**
 * After a change that failed without a reason, as only its answer may have been lost: asks the bank how
 * things stand, and tells of an error where the change wasn't made. A check that fails tells so itself.
 */
export const isMadeAfterAll =
  <Standing>(
    check: Thunk<Promise<Outcome<Standing>>>,
    isAsWanted: (standing: Standing) => boolean,
  ): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(check);
    if (!outcome.ok) return false;
    const isMade = isAsWanted(outcome.data);
    if (!isMade) dispatch(serverError());
    return isMade;
  };
