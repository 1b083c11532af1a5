import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { statusOf, textIn } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import { loginAdvice } from '@/shared/texts/texts';
import type { NewUser } from '@/shared/types/signUp';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { request } from '../request';
import { tellPinFailure } from './pinFailures';
import { sendToBranch } from './sendToBranch';

export const CreateUserError = {
  usernameTaken: 'Username not available.',
  notFound: 'Customer not found.',
  profileAlreadyExists: `A profile already exists for you. ${loginAdvice}`,
  invalidAccessToken: 'Access code was invalid or expired.',
};

const askForUsername = request(actionTypes.CheckUsername, (api, username: string) =>
  api.checkUsername(username),
);

/** What the bank says of a name. A check that fails stops nobody: the profile's creation decides. */
export const checkUsername =
  (username: string): Thunk<Promise<'free' | 'taken' | 'unknown'>> =>
  async dispatch => {
    const outcome = await dispatch(askForUsername(username));
    if (outcome.ok) return 'free';
    return statusOf(outcome.error) === '409' ? 'taken' : 'unknown';
  };

const askForProfile = request(
  actionTypes.CreateUsername,
  (api, user: NewUser) => api.createUsername(user),
  { loader: true },
);

/**
 * What became of a new profile. It `exists` where an attempt before may have made it, and is `uncertain`
 * where the bank hasn't explained itself.
 */
export type Creation = 'made' | 'exists' | 'refused' | 'uncertain';

/** Creates the online profile, and tells why it can't. Only here does the bank check the card's PIN. */
export const createUsername =
  (user: NewUser, { mayExist = false } = {}): Thunk<Promise<Creation>> =>
  async dispatch => {
    const outcome = await dispatch(askForProfile(user));
    if (outcome.ok) return 'made';
    if (outcome.reason !== 'failed') return 'refused';
    if (mayExist && statusOf(outcome.error) === '409') return 'exists';
    return dispatch(tellRefusal(outcome.error, user));
  };

const refusalTexts: Readonly<Record<string, string>> = {
  403: CreateUserError.invalidAccessToken,
  404: CreateUserError.notFound,
  409: CreateUserError.profileAlreadyExists,
};

const tellRefusal =
  (error: unknown, { debitCardNumber, trn }: NewUser): Thunk<Promise<Creation>> =>
  async dispatch => {
    const status = statusOf(error);
    if (status === '403') {
      if (textIn(error, 'error') === 'USER_AGE_INVALID') {
        sendToBranch(error);
        return 'refused';
      }
      const holder = { debitSubString: debitCardNumber, trn };
      if (await dispatch(tellPinFailure(error, holder, 'USER-CREATION-ERROR'))) {
        router.popTo(sceneNames.SIGN_UP_PIN_VERIFICATION);
        return 'refused';
      }
    }

    const text = refusalTexts[status];
    const { MEDIUM, LONG } = PopupSnackbar.Duration;
    if (text) PopupSnackbar.refuse(text, status === '409' ? LONG : MEDIUM);
    else dispatch(serverError());
    return text ? 'refused' : 'uncertain';
  };
