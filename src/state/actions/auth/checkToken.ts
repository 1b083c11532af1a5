import { actionTypes } from '../../actionTypes';
import { request } from '../request';

const options = { loader: true, serverError: 'every' } as const;

/** Asks whether the customer has a security token, and of which kind. */
export const checkIfTokenAssigned = request(
  actionTypes.CheckToken,
  api => api.checkIfTokenAssigned(),
  options,
);

/** Asks whether the customer has already ordered a hard token. */
export const checkIfHardTokenRequested = request(
  actionTypes.CheckHardTokenRequested,
  api => api.checkIfHardTokenRequested(),
  options,
);
