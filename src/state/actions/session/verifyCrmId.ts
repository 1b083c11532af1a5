import { logEvent } from '@/shared/analytics/analytics';
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import type { Thunk } from '../../thunk';
import { logout } from './logout';
import { reportDiscrepancy } from './reportDiscrepancy';

type CustomerRecord = { readonly crmId?: string | null };

/**
 * Whether every record of an answer is the customer's own. One of another customer is reported and
 * ends the session, after which `request` drops the answer by itself.
 */
export const verifyCrmId =
  (records: readonly CustomerRecord[], endpoint: string): Thunk<boolean> =>
  (dispatch, getState) => {
    const { auth, traceId } = getState();
    const { crmId } = auth;
    if (!crmId) return true;

    const foreignIds = records.flatMap(({ crmId: other }) =>
      other && other !== crmId ? [other] : [],
    );
    for (const conflictId of foreignIds) {
      const spanId = traceId.traceId;
      dispatch(reportDiscrepancy({ conflictType: 'crmid', spanId, crmId, conflictId, endpoint }));
      logEvent('CRM_ID_MISMATCH', {
        crmIdFromLogin: crmId,
        crmIdFromResponse: conflictId,
        endpoint,
        impactTime: bankNow().format(dateTimeFormats.currentDateTimeFormat) ?? undefined,
      });
    }
    if (foreignIds.length > 0) dispatch(logout());
    return foreignIds.length === 0;
  };
