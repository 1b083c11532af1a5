import { accountEndpoints } from './endpoints/accounts';
import { appEndpoints } from './endpoints/app';
import { cardEndpoints } from './endpoints/cards';
import { notificationEndpoints } from './endpoints/notifications';
import { paymentEndpoints } from './endpoints/payments';
import { sessionEndpoints } from './endpoints/session';
import { signUpEndpoints } from './endpoints/signUp';
import { toolEndpoints } from './endpoints/tools';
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
  ...toolEndpoints,
};
