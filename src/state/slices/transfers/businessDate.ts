import type { BusinessDate } from '@/shared/types/transfers';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

/** Whether the bank works today, and the next day on which it does. */
export const businessDate = slice(
  {
    isFetching: false,
    error: null as unknown,
    /** Null until it is known. */
    isBusinessDate: null as boolean | null,
    nextBusinessDate: '',
  },
  requestCases(actionTypes.GetNextBusinessDate, (answer: BusinessDate | null) => ({
    isBusinessDate: answer?.isBusinessDate ?? null,
    nextBusinessDate: answer?.nextBusinessDate ?? '',
  })),
);
