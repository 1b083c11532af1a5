import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** The id under which the bank follows this run, new after every logout. */
export const traceId = slice(
  { traceId: '' },
  { [actionTypes.SET_TRACE_ID]: (traceId: string) => ({ traceId }) },
);
