import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const stateOnly = () => ({});

/** Blocking a credit card, or reporting it lost. */
export const manageCreditCard = slice(
  { state: '', isFetching: false },
  {
    [actionTypes.TOGGLE_CREDIT_CARD_STATUS_REQUEST]: () => ({ isFetching: true }),
    [actionTypes.TOGGLE_CREDIT_CARD_STATUS_SUCCESS]: () => ({ isFetching: false }),
    [actionTypes.TOGGLE_CREDIT_CARD_STATUS_FAILURE]: () => ({ isFetching: false }),
    [actionTypes.REPORT_LOST_OR_STOLEN_REQUEST]: stateOnly,
    [actionTypes.REPORT_LOST_OR_STOLEN_SUCCESS]: stateOnly,
    [actionTypes.REPORT_LOST_OR_STOLEN_FAILURE]: stateOnly,
    [actionTypes.CLEAR_TOGGLE_CREDIT_CARD_STATUS]: stateOnly,
  },
);
