import type { NewAccountFlowData, NewAccountProduct } from '@/shared/types/newAccount';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

const { GetNewAccountOpeningFlowData } = actionTypes;

/** The accounts that can be opened. `state` says whether the bank was asked for them. */
export const getNewAccountOpeningFlowData = slice(
  {
    state: '',
    isFetching: false,
    error: null as unknown,
    /** Null until the bank's own catalogue came; the selector has the app's. */
    flowData: null as NewAccountFlowData | null,
    selectedProduct: null as NewAccountProduct | null,
  },
  {
    ...requestCases(GetNewAccountOpeningFlowData, (flowData: NewAccountFlowData) => ({ flowData })),
    [actionTypes.SET_SELECTED_NEW_ACCOUNT_PRODUCT]: (
      selectedProduct: NewAccountProduct | null,
      { state },
    ) => ({ state, selectedProduct }),
  },
);
