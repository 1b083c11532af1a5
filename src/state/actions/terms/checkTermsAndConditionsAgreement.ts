import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { Thunk } from '../../thunk';
import { watchSession } from '../watchSession';
import { getTermsAndConditions, termsAgreement } from './termsAgreement';

/**
 * Lets a customer in who has accepted the bank's present terms; the others read them first. Answers
 * false when the terms can't be had, which keeps the customer outside.
 */
export const checkTermsAndConditionsAgreement =
  (username: string): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const outcome = await dispatch(getTermsAndConditions());
    const accepted = outcome.ok ? await termsAgreement.read(username) : '';
    if (isLoggedOut() || !outcome.ok) return false;

    const { lastUpdated } = outcome.data;
    if (!accepted || accepted !== lastUpdated) {
      router.replace(sceneNames.TERMS_AND_CONDITIONS, {
        username,
        lastUpdated: accepted ? lastUpdated : null,
      });
      return true;
    }

    router.reset(sceneNames.ACCOUNT_LISTING);
    return true;
  };
