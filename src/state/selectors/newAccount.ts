import { newAccountFlowData } from '@/shared/products/newAccountFlowData';
import type { NewAccountFlowData } from '@/shared/types/newAccount';
import type { AppState } from '../rootReducer';

/** The accounts that can be opened: those that the app brings along until the bank has named its own. */
export const selectNewAccountFlowData = (state: AppState): NewAccountFlowData =>
  state.getNewAccountOpeningFlowData.flowData ?? newAccountFlowData;

export const selectChosenProduct = (state: AppState) =>
  state.getNewAccountOpeningFlowData.selectedProduct;
