import type { Discrepancy } from '@/shared/types/appFeatures';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Tells the bank of an answer that belongs to another session or customer. */
export const reportDiscrepancy = request(
  actionTypes.ReportDiscrepancy,
  (api, discrepancy: Discrepancy) => api.reportDiscrepancy(discrepancy),
);
