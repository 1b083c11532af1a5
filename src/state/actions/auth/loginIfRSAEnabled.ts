import type { Credentials } from '@/platform/storage/credentialStore';
import { credentials as credentialStore } from '@/platform/storage/secureStorage';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { updateQuickSendBeneficiariesDaily } from '../beneficiaries/quickSendCopy';
import { checkFeature, getToggledFeatures } from '../configuration/features';
import { behindLoader } from '../global/loader';
import { toggleActiveModal } from '../global/modal';
import { getNotifications, getOffers } from '../notifications/inbox';
import { keptCredentials } from '../session/keptCredentials';
import { checkTermsAndConditionsAgreement } from '../terms/checkTermsAndConditionsAgreement';
import { watchSession } from '../watchSession';
import { forgetBiometricLogin, readBiometricSwitch, renewSensorPassword } from './biometricLogin';
import { endLeftSession } from './endLeftSession';
import { getTokenInfo } from './tokenStanding';
import { saveUsername } from './username';

/** Lets the customer in, once nothing about their security token stands in the way. */
export const loginIfRSAEnabled = (credentials: Credentials) => behindLoader(letIn(credentials));

const letIn =
  (credentials: Credentials): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    dispatch(getToggledFeatures());
    dispatch({ type: actionTypes.LOGIN_SUCCESS });
    dispatch(getOffers());
    dispatch(getTokenInfo());
    void dispatch(getMessages());
    void dispatch(updateQuickSendBeneficiariesDaily());
    dispatch(saveUsername(credentials.username));
    dispatch(toggleActiveModal(''));

    await dispatch(keepForBiometrics(credentials));
    const isLetIn =
      !isLoggedOut() && (await dispatch(checkTermsAndConditionsAgreement(credentials.username)));
    if (!isLetIn) keptCredentials.forget();
    if (!isLetIn && !isLoggedOut()) await dispatch(endLeftSession());
  };

const getMessages = (): Thunk<Promise<void>> => async dispatch => {
  if (await dispatch(checkFeature('pushNotifications'))) await dispatch(getNotifications());
};

/** A password that has changed is changed for the sensor too; another customer's stays as it is. */
const keepForBiometrics =
  (credentials: Credentials): Thunk<Promise<void>> =>
  async dispatch => {
    const [isSwitchedOn, stored] = await Promise.all([
      readBiometricSwitch(),
      credentialStore.read(),
    ]);
    const isLost = isSwitchedOn === true && stored === null;
    if (isLost) await dispatch(forgetBiometricLogin());
    // Nobody has been asked yet: the home screen will offer it.
    if (isLost || isSwitchedOn === null) return keptCredentials.keep(credentials);
    await dispatch(renewSensorPassword(credentials));
  };
