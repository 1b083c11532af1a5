import { logEvent } from '@/shared/analytics/analytics';
import { checkIfTokenAssigned } from '@/state/actions/auth/checkToken';
import { assignHardToken } from '@/state/actions/signUp/securitySetup';
import type { Thunk } from '@/state/thunk';

/** True when the customer holds a token afterwards. Whoever has a soft one already keeps that. */
export const finishRegistration =
  (serialNumber: string): Thunk<Promise<boolean>> =>
  async dispatch => {
    logEvent('Sign_Up_Link_Hard_Token_Button_Press');
    const check = await dispatch(checkIfTokenAssigned());
    if (!check.ok) return false;
    if (check.data.hasToken && check.data.tokenType !== 'hard') return true;

    const isAssigned = await dispatch(assignHardToken(serialNumber));
    if (isAssigned) logEvent('Sign_Up_Linked_Hard_Token_Success');
    return isAssigned;
  };
