import { logEvent } from '@/shared/analytics/analytics';
import { statusOf, textIn } from '@/shared/errors';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import type { CardCheck } from '@/shared/types/signUp';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { request } from '../request';
import { AccessCodeError } from './accessCode';
import { sendToBranch } from './sendToBranch';

const checkCard = request(
  actionTypes.VerifyCard,
  (api, debitSubString: string, trn: string) => api.verifyCard(debitSubString, trn),
  { loader: true },
);

/** True when the card's holder may sign up with it; whoever may not is told why. */
export const verifyCard =
  (debitSubString: string, trn: string): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(checkCard(debitSubString, trn));
    if (outcome.ok) {
      logEvent('SignUp_Verify_Card_With_TRN_Success');
      return admit(outcome.data);
    }
    if (outcome.reason === 'failed') dispatch(tellRefusal(outcome.error));
    return false;
  };

function admit({ cardType, pinSet, isVirtual }: CardCheck): boolean {
  if (isVirtual === true) {
    PopupModal.show('VirtualCardSignUp');
    logEvent('Sign_Up_Virtual_Card_User_Signing_Up');
  } else if (pinSet === false && cardType === 'LUMIO') {
    PopupModal.show('DebitCardIssue');
  } else if (pinSet === false && isVirtual === false) {
    PopupModal.show('PinningRequired');
  }
  return isVirtual === false && pinSet !== false;
}

const tellRefusal =
  (error: unknown): Thunk =>
  dispatch => {
    const status = statusOf(error);
    logEvent('SignUp_Verify_Card_With_TRN_Failed');

    if (status === '404') {
      PopupSnackbar.refuse(AccessCodeError.cardNumberNotFound);
      logEvent('SignUp_Verify_Card_With_TRN_Invalid_Card');
    } else if (status === '403' && textIn(error, 'error') === 'USER_AGE_INVALID') {
      sendToBranch(error);
    } else if (status === '409') {
      PopupModal.show('ProfileAlreadyExist');
      logEvent('SignUp_Verify_Card_With_TRN_ProfileExist');
    } else {
      dispatch(serverError());
      if (['400', '500', '502'].includes(status)) {
        logEvent('SignUp_Verify_Card_With_TRN_Server_Error');
      }
    }
  };
