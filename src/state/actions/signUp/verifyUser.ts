import { statusOf } from '@/shared/errors';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { type Outcome, request } from '../request';
import { tellPinFailure } from './pinFailures';

export type Identity = {
  readonly debitSubString: string;
  readonly trn: string;
  /** The card's PIN, encrypted with the bank's key. */
  readonly pin: string;
};

const checkIdentity = request(
  actionTypes.VerifyUser,
  (api, { debitSubString, trn, pin }: Identity) => api.verifyUser(debitSubString, trn, pin),
  { loader: true },
);

/** Has the customer prove who they are by their card, before they change their security token. */
export const verifyUser =
  (identity: Identity): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    const outcome = await dispatch(checkIdentity(identity));
    if (outcome.ok || outcome.reason === 'cancelled') return outcome;

    const status = statusOf(outcome.error);
    if (status === '403') {
      await dispatch(tellPinFailure(outcome.error, identity, 'USER-VERIFICATION-ERROR'));
    } else if (status !== '409') {
      dispatch(serverError());
    }
    return outcome;
  };
