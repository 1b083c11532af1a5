import { router } from '../../../navigation/router';
import { sceneNames } from '../../../navigation/sceneNames';
import type { Thunk } from '../../thunk';
import { handleNotificationOpenedRouting } from '../notifications/handleNotificationOpenedRouting';
import { getTermsAndConditions } from './getTermsAndConditions';
import { termsAgreement } from './termsAgreement';

/**
 * Lets a customer in who has accepted the bank's present terms; the others read them first. Answers
 * false when the terms can't be had: the customer then stays outside.
 */
export const checkTermsAndConditionsAgreement =
  (username: string): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(getTermsAndConditions());
    if (!outcome.ok) return false;

    const { lastUpdated } = outcome.data;
    const accepted = await termsAgreement.read(username);
    if (!accepted || accepted !== lastUpdated) {
      router.replace(sceneNames.TERMS_AND_CONDITIONS, {
        username,
        lastUpdated: accepted ? lastUpdated : null,
      });
      return true;
    }

    router.reset(sceneNames.ACCOUNT_LISTING);
    const { pushNotification } = getState().notifications;
    if (pushNotification) dispatch(handleNotificationOpenedRouting(pushNotification));
    return true;
  };
