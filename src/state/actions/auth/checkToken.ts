import type { BankApi } from '@/networkRequests/BankApi';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

const options = { loader: true, serverError: 'every' } as const;

/** Asks whether the customer has a security token, and of which kind. */
export const checkIfTokenAssigned = request(
  actionTypes.CheckToken,
  api => api.checkIfTokenAssigned(),
  options,
);

const askForOrder = (api: BankApi) => api.checkIfHardTokenRequested();

/** Asks whether the customer has already ordered a hard token. */
export const checkIfHardTokenRequested = request(
  actionTypes.CheckHardTokenRequested,
  askForOrder,
  options,
);

/** The same where the customer can go on without an answer: they aren't told of a failure. */
export const lookForHardTokenRequest = request(actionTypes.CheckHardTokenRequested, askForOrder, {
  loader: true,
});
