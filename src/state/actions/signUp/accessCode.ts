/*
 * Orders an access code for a debit card and turns each kind of refusal into one message: a text
 * in the `AccessCode` state, a dialog, or the general server error. `request` makes the call
 * without a `serverError` option, so the choice of message is made here alone. The caller gets the
 * outcome unchanged, whatever was told.
 */
import { logEvent } from '@/shared/analytics/analytics';
import { statusOf, textIn } from '@/shared/errors';
import { PopupModal } from '@/shared/overlays';
import type { AccessCode } from '@/shared/types/signUp';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import { emailErrorAppend } from '../../selectors/errors';
import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { type Outcome, request } from '../request';

export const AccessCodeError = {
  cardNumberNotFound: 'Card number was not found.',
  emailErrorAppend,
};

/**
 * Sends a second FAILURE after the one from `request`, this time with words for the customer.
 */
const showError = creator<string>(actionTypes.AccessCode.FAILURE);

const askForCode = request(
  actionTypes.AccessCode,
  (api, debitCardNumber: string, trn: string) => api.generateAccessCode(debitCardNumber, trn),
  { loader: true },
);

/** Has the bank mail a one-time code to a card's holder. */
export const generateAccessCode =
  (debitCardNumber: string, trn: string): Thunk<Promise<Outcome<AccessCode>>> =>
  async dispatch => {
    const outcome = await dispatch(askForCode(debitCardNumber, trn));
    logEvent(`SignUp_Generated_Access_Code_${outcome.ok ? 'Success' : 'Failed'}`);
    if (outcome.ok || outcome.reason !== 'failed') return outcome;

    const status = statusOf(outcome.error);
    // A 412 without `details` has nothing to explain, and falls through to the general server
    // error.
    const details = textIn(outcome.error, 'details');
    if (status === '404') dispatch(showError(AccessCodeError.cardNumberNotFound));
    else if (status === '412' && details) dispatch(showError(details + emailErrorAppend));
    else if (status === '409') PopupModal.show('ProfileAlreadyExist');
    else dispatch(serverError());
    return outcome;
  };
