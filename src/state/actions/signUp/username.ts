import { statusOf, textIn } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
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
  profileAlreadyExists: 'A profile already exists for you.',
  invalidAccessToken: 'Access code was invalid or expired.',
};

const askForUsername = request(actionTypes.CheckUsername, (api, username: string) =>
  api.checkUsername(username),
);

/** True when the name is taken. A check that fails stops nobody: the profile's creation decides. */
export const checkUsername =
  (username: string): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(askForUsername(username));
    return !outcome.ok && statusOf(outcome.error) === '409';
  };

const askForProfile = request(
  actionTypes.CreateUsername,
  (api, user: NewUser) => api.createUsername(user),
  { loader: true },
);

/** Creates the online profile, and says whether it did. Only here does the bank check the card's PIN. */
export const createUsername =
  (user: NewUser): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(askForProfile(user));
    if (!outcome.ok && outcome.reason === 'failed')
      await dispatch(tellRefusal(outcome.error, user));
    return outcome.ok;
  };

const refusalTexts: Readonly<Record<string, string>> = {
  403: CreateUserError.invalidAccessToken,
  404: CreateUserError.notFound,
  409: CreateUserError.profileAlreadyExists,
};

const tellRefusal =
  (error: unknown, { debitCardNumber, trn }: NewUser): Thunk<Promise<void>> =>
  async dispatch => {
    const status = statusOf(error);
    if (status === '403') {
      if (textIn(error, 'error') === 'USER_AGE_INVALID') return sendToBranch(error);
      const holder = { debitSubString: debitCardNumber, trn };
      if (await dispatch(tellPinFailure(error, holder, 'USER-CREATION-ERROR'))) return;
    }

    const text = refusalTexts[status];
    if (text) PopupSnackbar.show(text, PopupSnackbar.Duration.MEDIUM);
    else dispatch(serverError());
  };
