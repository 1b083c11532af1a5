import {
  copyBeneficiaries,
  copyBeneficiariesDaily,
  isDailyCopyDue,
  readQuickSend,
} from '@/shared/storage/quickSendStore';
import { actionTypes } from '../../actionTypes';
import { selectOwnsQuickSend } from '../../selectors/quickSend';
import type { Thunk } from '../../thunk';
import { watchSession } from '../watchSession';
import { getBeneficiariesQuietly } from './beneficiaries';

/** Brings what the phone keeps for Quick Send into the store. */
export const loadQuickSend = (): Thunk<Promise<void>> => async dispatch => {
  dispatch({ type: actionTypes.QUICK_SEND_LOADED, payload: await readQuickSend() });
};

const loadAndCopy =
  (copy: typeof copyBeneficiaries): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const { ok } = await dispatch(getBeneficiariesQuietly());
    await dispatch(loadQuickSend());
    if (isLoggedOut() || !selectOwnsQuickSend(getState())) return;
    // A list that couldn't be loaded again has still lost whom the customer has deleted.
    const { beneficiaries } = getState().ownBankBeneficiaries;
    if (!ok && beneficiaries.length === 0) return;
    await copy(beneficiaries);
    await dispatch(loadQuickSend());
  };

let latestUpdate: Promise<void> | undefined;

/** Loads the customer's beneficiaries. The phone's copy follows, if Quick Send is theirs. */
export const updateQuickSendBeneficiaries = (): Thunk<Promise<void>> => dispatch => {
  latestUpdate = dispatch(loadAndCopy(copyBeneficiaries));
  return latestUpdate;
};

export const waitForQuickSendBeneficiaries = async () => latestUpdate;

/** The same after a login, which does so only a few times a day. */
export const updateQuickSendBeneficiariesDaily =
  (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const isDue = await isDailyCopyDue();
    if (isDue && !isLoggedOut()) await dispatch(loadAndCopy(copyBeneficiariesDaily));
  };
