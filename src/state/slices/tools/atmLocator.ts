import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** Whether the bank's machines and branches are on their way. */
export const atmLocator = slice(
  { isFetching: false },
  {
    [actionTypes.GET_ATMS_REQUEST]: () => ({ isFetching: true }),
    [actionTypes.GET_ATMS_SUCCESS]: () => ({ isFetching: false }),
    [actionTypes.GET_ATMS_FAILURE]: () => ({ isFetching: false }),
  },
);
