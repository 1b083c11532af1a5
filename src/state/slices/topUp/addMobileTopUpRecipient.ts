import type { ServiceProvider } from '@/shared/products/topUpRecipients';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** The carrier chosen on the form that adds a phone to top up. */
export const addMobileTopUpRecipient = slice(
  { serviceProvider: null as ServiceProvider | null },
  {
    [actionTypes.SET_MOBILE_TOP_UP_SERVICE_PROVIDER]: (serviceProvider: ServiceProvider) => ({
      serviceProvider,
    }),
    [actionTypes.CLEAR_ADD_MOBILE_TOP_UP_RECIPIENT]: () => ({ serviceProvider: null }),
  },
);
