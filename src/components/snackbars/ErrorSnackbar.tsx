import { useSyncExternalStore } from 'react';
import { shallowEqual } from 'react-redux';
import { router } from '@/routing/router';
import { contactCustomerCare } from '@/shared/links/bank';
import { webLinks } from '@/shared/links/webLinks';
import { isReading } from '@/shared/overlays';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/rootReducer';
import { type ErrorMessage, getErrors } from '@/state/selectors/errors';
import { OverlayBoundary } from '../overlays/OverlayBoundary';
import { SnackbarBar } from './SnackbarBar';
import { useIsFootCovered } from './useIsFootCovered';
import { usePopupMessage } from './usePopupMessage';
import { useTimeLimit } from './useTimeLimit';

/** Tells the customer of the most pressing failure or success that the store holds. */
export function ErrorSnackbar() {
  const dispatch = useAppDispatch();
  const scene = useSyncExternalStore(router.moves.listen, router.getCurrentRoute);
  const latest = useAppSelector(state => selectShownError(state, scene), shallowEqual);
  const hasPopupAbove = usePopupMessage() !== null;
  const isHeldBack = useSyncExternalStore(isReading.listen, isReading.read);
  // A popup's bar would cover only the lower lines of a longer message, whose time begins after it.
  const error = (hasPopupAbove || isHeldBack) && latest?.dismiss ? undefined : latest;
  const isFootCovered = useIsFootCovered();
  const dismiss = () => {
    if (error?.dismiss) dispatch(error.dismiss);
  };
  useTimeLimit(error?.message, error?.duration ?? 0, dismiss);

  if (!error) return null;
  const actions = {
    callCustomerCare: { text: 'Call', onPress: contactCustomerCare },
    resetPassword: {
      text: 'GO',
      onPress: () => dispatch(onHyperlinkPress(webLinks.resetPassword)),
    },
    dismiss: { text: 'OKAY', onPress: dismiss },
  };
  const action = error.action && actions[error.action];
  return (
    // The next message, which reports the failure, needs a boundary that hasn't failed.
    <OverlayBoundary key={error.message} onFailure={dismiss}>
      <SnackbarBar
        message={error.message}
        takesRoom
        isFootCovered={isFootCovered}
        onDismiss={error.dismiss && dismiss}
        button={action && { ...action, label: `${action.text} Button` }}
      />
    </OverlayBoundary>
  );
}

/** Nothing while a request runs, which may settle the matter. */
function selectShownError(state: AppState, scene?: string): ErrorMessage | undefined {
  return state.global.isFetching ? undefined : getErrors(state, scene);
}
