import type { AnsweredChallenge } from '@/networkRequests/Caller';
import { isDenial, type RsaChallenge } from '@/shared/errors';
import { rsaModalTexts } from '@/shared/texts/rsaModalTexts';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { toggleActiveModal } from '../global/modal';
import { tokenCodeQuestions } from './tokenCodeQuestions';

const initialUserChallenge = creator<RsaChallenge>(actionTypes.INITIAL_USER_CHALLENGE);
const subsequentUserChallenge = creator<RsaChallenge>(actionTypes.SUBSEQUENT_USER_CHALLENGE);
const clearRsaState = creator(actionTypes.CLEAR_RSA_STATE);

const { errorMessages, modalSubTitle, optModalTitle, rightButton, tokenModalTitle } = rsaModalTexts;

/**
 * Does what the bank's token check wants of the customer. Returns the challenge with their code, or
 * nothing if they gave none or no code would help, which they are told.
 */
export const handleRsaExceptions =
  (refusal: RsaChallenge): Thunk<Promise<AnsweredChallenge | undefined>> =>
  async dispatch => {
    if (!isDenial(refusal)) return dispatch(askForCode(refusal));

    const hasNoToken = refusal.rsaAAActionCode === 'NOT-FOUND';
    dispatch(toggleActiveModal(hasNoToken ? 'GetRSAToken' : 'RSADenial'));
    return undefined;
  };

const askForCode =
  (challenge: RsaChallenge): Thunk<Promise<AnsweredChallenge | undefined>> =>
  async (dispatch, getState) => {
    const { message } = challenge;
    dispatch(message ? subsequentUserChallenge(challenge) : initialUserChallenge(challenge));
    const { rsa } = getState();

    const isNextCode = message === 'NEW_CODE_REQUIRED';
    const otp = await tokenCodeQuestions.ask({
      title: isNextCode ? optModalTitle : tokenModalTitle,
      subtitle: modalSubTitle,
      submitText: rightButton,
      errorMessage: message && !isNextCode ? errorMessages.incorrectTokenCode : undefined,
    });
    dispatch(clearRsaState());
    return otp ? { ...rsa, otp } : undefined;
  };
