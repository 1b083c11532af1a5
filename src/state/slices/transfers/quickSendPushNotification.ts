import { actionTypes } from '../../actionTypes';
import { slice, stateOnly } from '../../slice';

/** How asking another customer for money went. */
export const quickSendPushNotification = slice(
  { state: '' },
  stateOnly(...Object.values(actionTypes.QuickRequestPushNotification)),
);
