import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** The payments from one day to another (yyyy-MM-dd). The caller keeps them, and reports a failure. */
export const getBillPaymentHistory = request(
  actionTypes.BillPaymentHistory,
  (api, fromDate: string, endDate: string) => api.getBillPaymentHistory(fromDate, endDate),
);
