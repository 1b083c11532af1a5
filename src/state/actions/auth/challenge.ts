import { isChallenge, isDenial, type RsaChallenge } from '../../../shared/errors';
import { RSAPopupModal } from '../../../shared/overlays';
import { rsaModalTexts } from '../../../shared/rsaModalTexts';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { toggleActiveModal } from '../global/modal';

/** What happens once the customer has answered, or refused to. */
export type RsaRetry = { readonly onSubmit: () => void; readonly onCancel?: () => void };

export const initialUserChallenge = creator<RsaChallenge>(actionTypes.INITIAL_USER_CHALLENGE);
export const subsequentUserChallenge = creator<RsaChallenge>(actionTypes.SUBSEQUENT_USER_CHALLENGE);
export const userDeniedAccess = creator<RsaChallenge>(actionTypes.USER_DENIED_ACCESS);
export const storeOtp = creator<string>(actionTypes.STORE_OTP);
export const resetOTPPin = creator(actionTypes.RESET_OTP_PIN);
export const clearRsaState = creator(actionTypes.CLEAR_RSA_STATE);
export const rsaTokenRequired = creator(actionTypes.RSA_TOKEN_REQUIRED);

export const clearRSA = (): Thunk => dispatch => {
  dispatch(resetOTPPin());
  dispatch(clearRsaState());
  dispatch(toggleActiveModal(''));
};

const wrongCodeMessages = ['ACCESS_DENIED', 'NEXT_CODE_BAD', 'TOKEN_NOT_FOUND'];

/** Asks for a token code where the bank wants one, and tells the customer where it refuses. */
export const handleRsaExceptions =
  (error: unknown, retry?: RsaRetry): Thunk =>
  dispatch => {
    if (isChallenge(error)) {
      const isFirst = error.message === undefined;
      dispatch(isFirst ? initialUserChallenge(error) : subsequentUserChallenge(error));
      dispatch(resetOTPPin());
      RSAPopupModal.show({
        errorMessage: wrongCodeMessages.includes(error.message ?? '')
          ? rsaModalTexts.errorMessages.incorrectTokenCode
          : undefined,
        onSubmit: () => retry?.onSubmit(),
        onCancel: () => retry?.onCancel?.(),
      });
    } else if (isDenial(error)) {
      if (error.rsaAAActionCode === 'NOT-FOUND') {
        dispatch(toggleActiveModal('GetRSAToken'));
        dispatch(rsaTokenRequired());
      } else {
        dispatch(userDeniedAccess(error));
        dispatch(toggleActiveModal('RSADenial'));
      }
    } else {
      dispatch(clearRsaState());
    }
  };
