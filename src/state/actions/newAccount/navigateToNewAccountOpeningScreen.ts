/*
 * Leads an existing customer into opening another account. After the feature check it makes sure
 * of the flow data, then pushes the first scene; a failed load doesn't block the way, but a
 * cancelled one does.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { requireFeature } from '../configuration/features';
import { load } from '../load';

const getNewAccountOpeningFlowData = load(
  actionTypes.GetNewAccountOpeningFlowData,
  api => api.getNewAccountOpeningFlowData(),
  { loader: true },
);

/** Opens the first step: with the bank's catalogue, or with the app's own where that can't be had. */
export const navigateToNewAccountOpeningScreen =
  (event: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const feature = 'openNewAccountForExistingCustomer';
    if (!(await dispatch(requireFeature(feature, `${feature}Disabled`)))) return;
    logEvent(event);

    // Flow data that is already in the store is used again without a request.
    if (!getState().getNewAccountOpeningFlowData.flowData) {
      const outcome = await dispatch(getNewAccountOpeningFlowData());
      if (!outcome.ok && outcome.reason === 'cancelled') return;
      // Any other failure is logged and falls through to the push.
      if (!outcome.ok) logEvent('Open_New_Acc_Error_Fetching_Flow_Data');
    }
    router.push(sceneNames.NEW_ACCOUNT_CHOOSE_BANK_ACCOUNT);
  };
