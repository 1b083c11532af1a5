import type { LumioCardState } from '@/shared/types/cards';
import { actionTypes } from '../../actionTypes';
import { changeAtBank } from '../changeAtBank';
import { load } from '../load';

/** Whether the bank's own-brand debit card is blocked. */
export const getLumioCardStatus = load(
  actionTypes.GetLumioCardStatus,
  async api => (await api.getLumioCardStatus()).cardStatus,
);

export const updateLumioCardStatus = changeAtBank(
  actionTypes.UpdateLumioCardStatus,
  (api, status: LumioCardState) => api.updateLumioCardStatus(status),
  {
    reload: getLumioCardStatus,
    isAnswerEnough: true,
    isMade: ({ blockCard }, status) => blockCard.lumioCardStatus === status,
  },
);
