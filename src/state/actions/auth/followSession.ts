import { sessionEvents } from '@/shared/events/sessionEvents';
import { PopupModal } from '@/shared/overlays';
import type { AppDispatch } from '../../thunk';
import { logout } from './logout';
import { reportDiscrepancy } from './reportDiscrepancy';

/** Logs the customer out when an answer of the bank says that the session is over. */
export const followSession = (dispatch: AppDispatch) =>
  sessionEvents.listen(event => {
    if (event.kind === 'mismatched') dispatch(reportDiscrepancy(event.discrepancy));
    dispatch(logout());
    if (event.kind === 'invalidated') PopupModal.show('InvalidSession');
  });
