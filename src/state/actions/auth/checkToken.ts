import type { BankApi } from '@/networkRequests/BankApi';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

const options = { loader: true, serverError: 'every' } as const;

const askForToken = (api: BankApi) => api.checkIfTokenAssigned();

/** Asks whether the customer has a security token, and of which kind. */
export const checkIfTokenAssigned = request(actionTypes.CheckToken, askForToken, options);

/** The same without the loader. */
export const checkIfTokenAssignedQuietly = request(actionTypes.CheckToken, askForToken, {
  serverError: 'every',
});

/** Asks whether the customer has already ordered a hard token. */
export const checkIfHardTokenRequested = request(
  actionTypes.CheckHardTokenRequested,
  api => api.checkIfHardTokenRequested(),
  options,
);
