import { actionTypes, requestTypes } from '../../actionTypes';
import { slice, stateOnly } from '../../slice';

/** Blocking a credit card, or reporting it lost. */
export const manageCreditCard = slice(
  { state: '', isFetching: false },
  {
    [actionTypes.TOGGLE_CREDIT_CARD_STATUS_REQUEST]: () => ({ isFetching: true }),
    [actionTypes.TOGGLE_CREDIT_CARD_STATUS_SUCCESS]: () => ({ isFetching: false }),
    [actionTypes.TOGGLE_CREDIT_CARD_STATUS_FAILURE]: () => ({ isFetching: false }),
    ...stateOnly(
      ...Object.values(requestTypes('REPORT_LOST_OR_STOLEN')),
      actionTypes.CLEAR_TOGGLE_CREDIT_CARD_STATUS,
    ),
  },
);
