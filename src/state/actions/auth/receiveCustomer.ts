import type { Credentials } from '@/platform/storage/credentialStore';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { contactCustomerCare } from '@/shared/links/bank';
import { PopupModal } from '@/shared/overlays';
import { setUserId } from '@/shared/session/analyticsUser';
import type { Thunk } from '../../thunk';
import { checkFeature } from '../configuration/features';
import { known } from '../load';
import {
  getPushNotificationRegistrationStatus,
  getPushNotificationSubscriptionStatus,
} from '../notifications/deviceStatus';
import type { Failure } from '../request';
import { watchSession } from '../watchSession';
import { checkIfHardTokenRequested, checkIfTokenAssigned } from './checkToken';
import { endLeftSession } from './endLeftSession';
import { loginIfRSAEnabled } from './loginIfRSAEnabled';
import { tokenStanding } from './tokenStanding';

type Arrival = {
  readonly credentials: Credentials;
  readonly biometric: boolean;
  /** The session token's word on the customer. */
  readonly role: unknown;
};

/** Leads a customer on whom the bank has recognised, as their security token allows. */
export const receiveCustomer =
  ({ credentials, biometric, role }: Arrival): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    void setUserId(getState().auth.crmId);
    void dispatch(checkPushRegistration());

    if (role !== 'RSA_USER_ROLE') return dispatch(askForToken());
    const { biometryType } = getState().global;
    logEvent(`LoggedIn_Via_${biometric ? sensorNames[String(biometryType)] : 'Password'}`);
    await dispatch(checkToken(credentials));
  };

const sensorNames: Readonly<Record<string, string>> = {
  FaceID: 'FaceID',
  TouchID: 'TouchID',
  true: 'Fingerprint',
};

/** Learns whether this phone gets the customer's notifications; nobody waits for it. */
const checkPushRegistration = (): Thunk<Promise<void>> => async dispatch => {
  if (!(await dispatch(checkFeature('pushNotifications')))) return;
  void dispatch(known(getPushNotificationRegistrationStatus));
  void dispatch(known(getPushNotificationSubscriptionStatus));
};

/** For customers who have never had a working token. */
const askForToken = (): Thunk<Promise<void>> => async dispatch => {
  const check = await dispatch(checkIfTokenAssigned());
  if (!check.ok) return dispatch(stopAfter(check));
  const lacksPin = tokenStanding(check.data) === 'pinNotSet';
  PopupModal.show(lacksPin ? 'RsaTokenPinNotSet' : 'ResumeSecuritySetUp');
};

const setUpDialogs = { pinNotSet: 'RsaTokenPinNotSet', notLinked: 'ResumeSecuritySetUp' } as const;

const checkToken =
  (credentials: Credentials): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const check = await dispatch(checkIfTokenAssigned());
    if (isLoggedOut()) return;
    // A check that failed keeps nobody out.
    const standing = check.ok ? tokenStanding(check.data) : 'usable';
    switch (standing) {
      case 'usable':
        return dispatch(loginIfRSAEnabled(credentials));
      case 'pinNotSet':
      case 'notLinked':
        await dispatch(loginIfRSAEnabled(credentials));
        if (!isLoggedOut()) PopupModal.show(setUpDialogs[standing]);
        return;
      case 'missing':
        return dispatch(setUpToken());
      case 'expired':
        return PopupModal.show({
          header: 'Security Token Expired',
          body: 'Your RSA Security token has expired. Contact Customer Care or visit the nearest branch to register your new token and avoid disruptions or limited access.',
          yesButtonText: 'Contact Customer Care',
          yesButtonAction() {
            contactCustomerCare();
            void dispatch(endLeftSession());
          },
          noButtonText: 'Register Later',
          noButtonAction: () => dispatch(loginIfRSAEnabled(credentials)),
        });
    }
  };

/** The customer has been told. After a logout there may be another one's session by now. */
const stopAfter =
  ({ reason }: Failure): Thunk<Promise<void>> =>
  async dispatch => {
    if (reason === 'failed') await dispatch(endLeftSession());
  };

const setUpToken = (): Thunk<Promise<void>> => async dispatch => {
  const order = await dispatch(checkIfHardTokenRequested());
  if (!order.ok) return dispatch(stopAfter(order));
  if (order.data.requested) router.push(sceneNames.SIGN_UP_REGISTER_HARD_TOKEN);
  else PopupModal.show('StartSecuritySetUp');
};
