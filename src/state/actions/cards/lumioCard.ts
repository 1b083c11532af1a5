import type { LumioCardState } from '@/shared/types/cards';
import { actionTypes } from '../../actionTypes';
import { load } from '../load';
import { request } from '../request';

/** Whether the bank's own-brand debit card is blocked. */
export const getLumioCardStatus = load(
  actionTypes.GetLumioCardStatus,
  async api => (await api.getLumioCardStatus()).cardStatus,
);

export const updateLumioCardStatus = request(
  actionTypes.UpdateLumioCardStatus,
  async (api, status: LumioCardState) => (await api.updateLumioCardStatus(status)).cardStatus,
  { loader: true, sensitive: true, serverError: 'every' },
);
