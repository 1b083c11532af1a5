import { logEvent } from '@/shared/analytics/analytics';
import type { LostOrStolen } from '@/shared/types/cards';
import { requestTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { type Outcome, request } from '../request';

const report = request(
  requestTypes('REPORT_LOST_OR_STOLEN'),
  (api, serialNumber: string, reason: string, reportType: LostOrStolen) =>
    api.reportLostOrStolen(serialNumber, reason, reportType),
  { serverError: 'every' },
);

/** Has the bank close a credit card for good and issue another; the reason may be empty. */
export const reportLostOrStolen =
  (serialNumber: string, reason: string, reportType: LostOrStolen): Thunk<Promise<Outcome<void>>> =>
  dispatch => {
    logEvent('LOST_STOLEN');
    return dispatch(report(serialNumber, reason, reportType));
  };
