import type { LumioCardState } from '@/shared/types/cards';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const loading = () => ({ isLoadingLumioStatus: true });
const loaded = (lumioCardStatus: LumioCardState) => ({
  isLoadingLumioStatus: false,
  lumioCardStatus,
});
const failed = () => ({ isLoadingLumioStatus: false });

/** The bank's own-brand debit card. */
export const blockCard = slice(
  { isLoadingLumioStatus: false, lumioCardStatus: 'ACTIVE' as LumioCardState },
  {
    [actionTypes.GetLumioCardStatus.REQUEST]: loading,
    [actionTypes.GetLumioCardStatus.SUCCESS]: loaded,
    [actionTypes.GetLumioCardStatus.FAILURE]: failed,
    [actionTypes.UpdateLumioCardStatus.REQUEST]: loading,
    [actionTypes.UpdateLumioCardStatus.SUCCESS]: loaded,
    [actionTypes.UpdateLumioCardStatus.FAILURE]: failed,
  },
);
