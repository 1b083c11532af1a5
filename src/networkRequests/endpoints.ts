import { accountEndpoints } from './endpoints/accounts';
import { appEndpoints } from './endpoints/app';
import { cardEndpoints } from './endpoints/cards';
import { notificationEndpoints } from './endpoints/notifications';
import { paymentEndpoints } from './endpoints/payments';
import { selfServiceEndpoints } from './endpoints/selfService';
import { sessionEndpoints } from './endpoints/session';
import { signUpEndpoints } from './endpoints/signUp';
import { transferEndpoints } from './endpoints/transfers';

/** Every call that the app can make of the bank. */
export const endpoints = {
  ...appEndpoints,
  ...sessionEndpoints,
  ...signUpEndpoints,
  ...accountEndpoints,
  ...cardEndpoints,
  ...transferEndpoints,
  ...paymentEndpoints,
  ...notificationEndpoints,
  ...selfServiceEndpoints,
};
