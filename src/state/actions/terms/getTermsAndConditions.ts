import { requestTypes } from '../../actionTypes';
import { request } from '../request';

export const getTermsAndConditions = request(
  requestTypes('GET_TERMS_AND_CONDITIONS'),
  api => api.getTermsAndConditions(),
  { serverError: 'every' },
);
