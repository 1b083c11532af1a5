import type { AppTools } from '@/components/appTools';
import { contactCustomerCare } from '@/shared/links/bank';
import { PopupModal } from '@/shared/overlays';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { dismissTokenResyncModal, resyncToken } from '@/state/actions/auth/resyncToken';
import { isHalfSetUp } from '@/state/actions/auth/tokenStanding';
import { tokenCodeQuestions } from '@/state/actions/challenge/tokenCodeQuestions';
import type { AppState } from '@/state/rootReducer';
import { selectIsFeatureAvailable } from '@/state/selectors/features';

/** What the customer must be told of their security token. */
export function selectTokenNotice(state: AppState): 'locked' | 'outOfStep' | undefined {
  const { locked, resyncRequired } = state.tokenInfo;
  if (locked) return 'locked';
  const isOutOfStep = resyncRequired === true && locked === false;
  const isPutOff = state.tokenResync.wasDismissed;
  return isOutOfStep && !isPutOff && selectIsFeatureAvailable(state, 'resyncToken')
    ? 'outOfStep'
    : undefined;
}

/** Whether a dialog speaks of the customer's token, which no other question may replace. */
export function isToldOfToken(state: AppState): boolean {
  const { token } = state.securitySetup;
  return selectTokenNotice(state) !== undefined || (token !== null && isHalfSetUp(token));
}

const notices = {
  locked: {
    header: 'Your RSA Profile is Locked',
    body: 'Your RSA profile needs to be unlocked in order to conduct certain transactions.\n\nPlease contact Customer Care for assistance.',
    yesButtonText: 'Contact Customer Care',
    yesButtonAction: contactCustomerCare,
    noButtonText: 'Dismiss',
  },
  outOfStep: {
    header: 'Token Resync Required',
    body: 'Your token needs to be resynced in order to conduct certain transactions.',
    yesButtonText: 'Sync Now',
    yesButtonAction: ({ dispatch }: AppTools) => void dispatch(resyncToken()),
    accessibilityHint: accessibilityHints.SYNC_NOW,
    noButtonText: 'Later',
    noButtonAction: ({ dispatch }: AppTools) => void dispatch(dismissTokenResyncModal()),
  },
};

export function showTokenNotice(notice: keyof typeof notices) {
  // A customer who is typing a token code already sees to it.
  if (tokenCodeQuestions.read().length === 0) PopupModal.show(notices[notice]);
}
