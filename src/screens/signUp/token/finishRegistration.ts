import { logEvent } from '@/shared/analytics/analytics';
import { checkIfTokenAssigned } from '@/state/actions/auth/checkToken';
import { isNotLinked } from '@/state/actions/auth/tokenStanding';
import { assignHardToken } from '@/state/actions/signUp/securitySetup';
import type { Thunk } from '@/state/thunk';

/** True when the customer holds a token afterwards. Whoever has linked a soft one already keeps that. */
export const finishRegistration =
  (serialNumber: string): Thunk<Promise<boolean>> =>
  async dispatch => {
    logEvent('Sign_Up_Link_Hard_Token_Button_Press');
    const check = await dispatch(checkIfTokenAssigned());
    if (!check.ok) return false;
    const { hasToken, tokenType, tokenSerialNumber } = check.data;
    const keepsOther = tokenType !== 'hard' && !isNotLinked(check.data);
    // The same number was assigned by an attempt before, whose answer never came.
    if (hasToken && (keepsOther || tokenSerialNumber === serialNumber)) return true;

    const isAssigned = await dispatch(assignHardToken(serialNumber));
    if (isAssigned) logEvent('Sign_Up_Linked_Hard_Token_Success');
    return isAssigned;
  };
