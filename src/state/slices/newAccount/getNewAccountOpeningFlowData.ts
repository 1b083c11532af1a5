import type { AnswerOf } from '@/networkRequests/BankApi';
import type { NewAccountFlowData, NewAccountProduct } from '@/shared/types/newAccount';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** The accounts that can be opened, and the one that the customer is applying for. */
export const getNewAccountOpeningFlowData = slice(
  {
    /** Null until the bank's own catalogue came; the selector has the app's. */
    flowData: null as NewAccountFlowData | null,
    selectedProduct: null as NewAccountProduct | null,
  },
  {
    [actionTypes.GetNewAccountOpeningFlowData.SUCCESS]: (
      flowData: AnswerOf<'getNewAccountOpeningFlowData'>,
    ) => ({
      flowData,
    }),
    [actionTypes.SET_SELECTED_NEW_ACCOUNT_PRODUCT]: (selectedProduct: NewAccountProduct) => ({
      selectedProduct,
    }),
  },
);
