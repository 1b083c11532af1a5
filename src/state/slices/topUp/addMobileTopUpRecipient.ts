import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

/** The form that adds a phone to top up. */
export const addMobileTopUpRecipient = slice(
  {
    isFetching: false,
    error: null as unknown,
    serviceProvider: null as 'Digicel' | 'Flow' | null,
  },
  {
    ...requestCases(actionTypes.AddMobileTopUpRecipient, () => ({})),
    [actionTypes.SET_MOBILE_TOP_UP_SERVICE_PROVIDER]: (
      serviceProvider: 'Digicel' | 'Flow' | null,
    ) => ({ serviceProvider }),
    [actionTypes.CLEAR_ADD_MOBILE_TOP_UP_RECIPIENT]: () => ({ serviceProvider: null, error: null }),
  },
);
