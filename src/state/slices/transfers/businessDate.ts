import type { BusinessDate } from '@/shared/types/transfers';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** Whether the bank works today, and the next day on which it does. */
export const businessDate = slice(
  {
    /** Null until it is known. */
    isBusinessDate: null as boolean | null,
    nextBusinessDate: '',
  },
  {
    [actionTypes.GetNextBusinessDate.SUCCESS]: (answer: BusinessDate | null) => ({
      isBusinessDate: answer?.isBusinessDate ?? null,
      nextBusinessDate: answer?.nextBusinessDate ?? '',
    }),
  },
);
