import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';
import { stateOnly } from '../../stateOnly';

/** How asking another customer for money went. */
export const quickSendPushNotification = slice(
  { state: '' },
  stateOnly(...Object.values(actionTypes.QuickRequestPushNotification)),
);
