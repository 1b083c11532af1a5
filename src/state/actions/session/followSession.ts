/*
 * Turns session events into store actions. A `used` event marks that a request was made; each
 * other kind ends in a logout, with a report to the bank before it or a dialog after it where the
 * kind calls for one.
 */
import { logEvent } from '@/shared/analytics/analytics';
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import { type SessionEvent, sessionEvents } from '@/shared/events/sessionEvents';
import { PopupModal } from '@/shared/overlays';
import type { Discrepancy } from '@/shared/types/appFeatures';
import type { AppDispatch, Thunk } from '../../thunk';
import { setRequestMadeStatus } from '../global/global';
import { logout } from './logout';
import { reportDiscrepancy } from './reportDiscrepancy';

/** Notes that the session is in use, and logs the customer out when the bank says that it is over. */
export const followSession = (dispatch: AppDispatch) =>
  sessionEvents.listen(event => dispatch(follow(event)));

const follow =
  (event: SessionEvent): Thunk =>
  (dispatch, getState) => {
    if (event.kind === 'used') {
      if (!getState().global.requestMade) dispatch(setRequestMadeStatus(true));
      return;
    }
    if (event.kind === 'mismatched') dispatch(reportMismatch(event.discrepancy));
    dispatch(logout());
    // Has to follow the logout, whose `closeDialogs` dismisses the dialog that is open and would
    // take this one with it.
    if (event.kind === 'invalidated') PopupModal.show('InvalidSession');
  };

const reportMismatch =
  (discrepancy: Discrepancy): Thunk =>
  dispatch => {
    // Not awaited: the logout that comes next in `follow` makes `request` drop whatever the bank
    // answers.
    dispatch(reportDiscrepancy(discrepancy));
    logEvent('SPAN_ID_MISMATCH', {
      spanId: discrepancy.spanId,
      spanIdFromResponse: discrepancy.conflictId,
      impactTime: bankNow().format(dateTimeFormats.currentDateTimeFormat) ?? undefined,
    });
  };
