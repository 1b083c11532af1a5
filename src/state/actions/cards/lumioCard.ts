import type { LumioCardState } from '../../../shared/types/cards';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Whether the bank's own-brand debit card is blocked. */
export const getLumioCardStatus = request(
  actionTypes.GetLumioCardStatus,
  api => api.getLumioCardStatus(),
  { select: ({ cardStatus }) => cardStatus },
);

export const updateLumioCardStatus = request(
  actionTypes.UpdateLumioCardStatus,
  (api, status: LumioCardState) => api.updateLumioCardStatus(status),
  { select: ({ cardStatus }) => cardStatus, loader: true, sensitive: true, serverError: 'every' },
);
