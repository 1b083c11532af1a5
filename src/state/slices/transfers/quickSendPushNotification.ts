import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const { QuickRequestPushNotification } = actionTypes;

const stateOnly = () => ({});

/** How asking another customer for money went. */
export const quickSendPushNotification = slice(
  { state: '' },
  {
    [QuickRequestPushNotification.REQUEST]: stateOnly,
    [QuickRequestPushNotification.SUCCESS]: stateOnly,
    [QuickRequestPushNotification.FAILURE]: stateOnly,
    [QuickRequestPushNotification.CLEAR]: stateOnly,
  },
);
