import { isDenial, type RsaChallenge } from '../../../shared/errors';
import { rsaModalTexts } from '../../../shared/rsaModalTexts';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { AppState } from '../../rootReducer';
import type { Thunk } from '../../thunk';
import { toggleActiveModal } from '../global/modal';
import { tokenCodeQuestions } from './tokenCodeQuestions';

export const initialUserChallenge = creator<RsaChallenge>(actionTypes.INITIAL_USER_CHALLENGE);
export const subsequentUserChallenge = creator<RsaChallenge>(actionTypes.SUBSEQUENT_USER_CHALLENGE);
export const userDeniedAccess = creator<RsaChallenge>(actionTypes.USER_DENIED_ACCESS);
export const clearRsaState = creator(actionTypes.CLEAR_RSA_STATE);
export const rsaTokenRequired = creator(actionTypes.RSA_TOKEN_REQUIRED);

const { errorMessages, modalSubTitle, optModalTitle, rightButton, tokenModalTitle } = rsaModalTexts;

const wrongCodeMessages = ['ACCESS_DENIED', 'NEXT_CODE_BAD', 'TOKEN_NOT_FOUND'];

/** A challenge with the customer's code, as the request that carries it needs them. */
export type AnsweredChallenge = AppState['rsa'];

/** Asks the customer for the code that the bank wants. Answers with nothing when they give none. */
export const answerChallenge =
  (challenge: RsaChallenge): Thunk<Promise<AnsweredChallenge | undefined>> =>
  async (dispatch, getState) => {
    const { message = '' } = challenge;
    dispatch(message ? subsequentUserChallenge(challenge) : initialUserChallenge(challenge));
    const { rsa } = getState();

    const otp = await tokenCodeQuestions.ask({
      title: message === 'NEW_CODE_REQUIRED' ? optModalTitle : tokenModalTitle,
      subtitle: modalSubTitle,
      submitText: rightButton,
      errorMessage: wrongCodeMessages.includes(message)
        ? errorMessages.incorrectTokenCode
        : undefined,
    });
    dispatch(clearRsaState());
    return otp ? { ...rsa, otp } : undefined;
  };

/** Tells the customer where the bank refuses for good, and forgets what was asked before. */
export const handleRsaExceptions =
  (error: unknown): Thunk =>
  dispatch => {
    if (!isDenial(error)) {
      dispatch(clearRsaState());
    } else if (error.rsaAAActionCode === 'NOT-FOUND') {
      dispatch(toggleActiveModal('GetRSAToken'));
      dispatch(rsaTokenRequired());
    } else {
      dispatch(userDeniedAccess(error));
      dispatch(toggleActiveModal('RSADenial'));
    }
  };
