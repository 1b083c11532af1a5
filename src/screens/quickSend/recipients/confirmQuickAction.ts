/*
 * Finds out who is using a Quick Send or Quick Request, then opens the bank session it runs in.
 * confirmQuickAction comes first and yields credentials together with whether the sensor vouched
 * for them; logInForQuickAction takes that confirmation, logs in and checks that the source
 * account is this customer's. Undefined from the first or false from the second means that the
 * action must go no further.
 */
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import type { Credentials } from '@/platform/storage/credentialStore';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupModal } from '@/shared/overlays';
import { noteQuickSendOwner, readQuickSendUsername } from '@/shared/storage/quickSendStore';
import { getFinacleAccounts } from '@/state/actions/accounts/getAccounts';
import { renewSensorPassword } from '@/state/actions/auth/biometricLogin';
import { checkForUpdates } from '@/state/actions/configuration/checkForUpdates';
import { requireFeature } from '@/state/actions/configuration/features';
import { serverError } from '@/state/actions/global/global';
import { quickSendLogin } from '@/state/actions/quickSend/quickSendLogin';
import { endSession } from '@/state/actions/session/logout';
import { selectOwnsAccount } from '@/state/selectors/quickSend';
import type { Thunk } from '@/state/thunk';
import { quickActions } from '../quickActions';
import { askForCredentials } from '../verification/askForCredentials';
import { selectLoginError } from '../verification/selectLoginError';
import { findSensorCredentials, passSensor } from '../verification/sensor';
import type { QuickDraft } from './draft';

type Confirmation = { readonly credentials: Credentials; readonly isBySensor: boolean };

/** Has the customer say who they are, by the phone's sensor or by password. */
export const confirmQuickAction =
  ({ quickAction }: QuickDraft): Thunk<Promise<Confirmation | undefined>> =>
  async (dispatch, getState) => {
    const { feature, unavailable, event } = quickActions[quickAction];
    dismissKeyboard();
    // Comes before the event and the question, so a feature that is turned off is neither logged
    // nor asked about.
    if (!(await dispatch(requireFeature(feature, unavailable)))) return undefined;
    logEvent(event);

    const owner = await readQuickSendUsername();
    // Looks for the credentials of the owner in particular. If the sensor stands for somebody
    // else, nothing is found and the password is asked for.
    const kept = await findSensorCredentials(getState(), owner);
    if (kept) {
      // A failed or cancelled sensor check ends the action; it does not lead on to the password.
      return (await dispatch(passSensor(kept)))
        ? { credentials: kept, isBySensor: true }
        : undefined;
    }
    // The owner goes before the remembered username: with Jane as owner and Paul remembered,
    // Jane's password is asked for. The remembered name serves only where no owner is noted.
    const answer = await askForCredentials('verify', {
      knownUsername: owner ?? getState().saveUsername.username,
      error: selectLoginError(getState()),
    });
    return answer.button === 'yes' ? { credentials: answer.fields, isBySensor: false } : undefined;
  };

const anotherCustomers = {
  header: 'Quick Send',
  body: 'Quick Send on this device was set up by another customer. To use it yourself, log in and set it up again in Settings.',
  yesButtonText: 'Okay',
};

/** Opens the session in which the money is sent or asked for. Every failure is told. */
export const logInForQuickAction =
  ({ quickAction, source }: QuickDraft, confirmation: Confirmation): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { credentials, isBySensor } = confirmation;
    // Nothing has gone to the bank for the login yet, so stopping here leaves no session to close.
    if (isBySensor && !(await dispatch(checkForUpdates({ isSilent: true })))) return false;
    logEvent('Quick_Send_Authenticate_With_Credentials');
    if (isBySensor) logEvent('Quick_Send_Authenticate_With_Biometrics');
    if (quickAction === 'QUICK_REQUEST') logEvent('Quick_Request_Initiated');

    if (!(await dispatch(quickSendLogin(credentials))).ok) return false;

    // The account and the beneficiaries on this phone go out only in their owner's session.
    if (!source.crmId && !(await dispatch(getFinacleAccounts())).ok) {
      // A source without a crmId can be judged only by the accounts of this session. If they can't
      // be loaded the question stays open, and the action stops. The session is not ended in this
      // case.
      dispatch(serverError());
      return false;
    }
    // The login has already succeeded at this point, so a customer who doesn't own the account
    // must be logged out again, or their session would stay open behind the message.
    if (!selectOwnsAccount(getState(), source)) {
      dispatch(endSession());
      PopupModal.show(anotherCustomers);
      return false;
    }
    // Earlier versions of the app didn't keep it.
    void noteQuickSendOwner(credentials.username);
    // Only a typed password can be newer than the one kept for the sensor. It isn't waited for, so
    // the sending doesn't depend on it.
    if (!isBySensor) void dispatch(renewSensorPassword(credentials));
    return true;
  };
