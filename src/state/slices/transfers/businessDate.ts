import type { BusinessDate } from '@/shared/types/transfers';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** Whether the bank works on a day, and the next day on which it does. */
export const businessDate = slice(
  {
    /** The day that it was asked about, which may have passed since. */
    day: '',
    /** Null until it is known. */
    isBusinessDate: null as boolean | null,
    nextBusinessDate: '',
  },
  {
    [actionTypes.GetNextBusinessDate.SUCCESS]: (answer: BusinessDate & { readonly day: string }) =>
      answer,
  },
);
