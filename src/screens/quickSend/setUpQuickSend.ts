import type { Credentials } from '@/platform/storage/credentialStore';
import { type FieldsAnswer, PopupSnackbar, SessionTimeout } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { setQuickSendDismissed } from '@/shared/storage/quickSendStore';
import { getAccountAliases } from '@/state/actions/accounts/accountAliases';
import { getFinacleAccounts } from '@/state/actions/accounts/getAccounts';
import { clearLoginError } from '@/state/actions/auth/auth';
import { isSensorAnothers } from '@/state/actions/auth/biometricLogin';
import { endLeftSession } from '@/state/actions/auth/endLeftSession';
import { getBeneficiaryDetails } from '@/state/actions/beneficiaries/beneficiaries';
import { checkForUpdates } from '@/state/actions/configuration/checkForUpdates';
import { clearServerError, serverError } from '@/state/actions/global/global';
import { behindLoader } from '@/state/actions/global/loader';
import { quickSendLogin } from '@/state/actions/quickSend/quickSendLogin';
import { enableQuickSend } from '@/state/actions/quickSend/switchQuickSend';
import { underWay } from '@/state/actions/underWay';
import { watchSession } from '@/state/actions/watchSession';
import { selectIsQuickSendAnothers } from '@/state/selectors/quickSend';
import type { Thunk } from '@/state/thunk';
import {
  checkBiometricForQuickSend,
  stopWaitingForSettings,
} from './setUp/checkBiometricForQuickSend';
import { askForAccount, introduceQuickSend, tellWhatIsKept } from './setUp/dialogs';
import { askForCredentials } from './verification/askForCredentials';
import { selectLoginError } from './verification/selectLoginError';
import { findSensorCredentials, passSensor } from './verification/sensor';

/** `cancelled` by the customer, who isn't asked again; `stopped` by anything else. */
type SetUpOutcome = 'enabled' | 'cancelled' | 'stopped';

const setUps = underWay<SetUpOutcome>();

/** Leads through the dialogs that switch Quick Send on. Nothing is kept before the last one. */
export const setUpQuickSend = (): Thunk<Promise<SetUpOutcome>> => async (dispatch, getState) => {
  if (stopWaitingForSettings()) await setUps.find(getState);
  if (setUps.find(getState)) return 'stopped';

  const outcome = await dispatch(setUps.run(leadThrough()));
  if (outcome === 'cancelled') await setQuickSendDismissed(true);
  return outcome;
};

const endedBy = (button: 'no' | 'none') => (button === 'no' ? 'cancelled' : 'stopped');

const leadThrough = (): Thunk<Promise<SetUpOutcome>> => async (dispatch, getState) => {
  await dispatch(endLeftSession());
  const isInterested = await introduceQuickSend();
  if (isInterested !== 'yes') return endedBy(isInterested);
  if (!(await dispatch(checkBiometricForQuickSend()))) return 'stopped';
  const { global, saveUsername } = getState();
  const isAgreed = await tellWhatIsKept(
    (await isSensorAnothers(saveUsername.username)) ? null : global.biometryType,
    selectIsQuickSendAnothers(getState()),
  );
  if (isAgreed !== 'yes') return endedBy(isAgreed);

  const proof = await dispatch(verifyCustomer());
  if (proof.button !== 'yes') return endedBy(proof.button);
  if (!(await dispatch(loadChoices()))) return 'stopped';

  const account = await askForAccount();
  if (account.button !== 'yes') {
    await dispatch(endLeftSession());
    return endedBy(account.button);
  }
  await dispatch(enableQuickSend(account.fields, proof.fields));
  await dispatch(endLeftSession());
  PopupSnackbar.show('Quick Send has been enabled!', PopupSnackbar.Duration.MEDIUM);
  return 'enabled';
};

type Proof = Thunk<Promise<FieldsAnswer<Credentials>>>;

const verifyCustomer = (): Proof => async (dispatch, getState) => {
  const kept = await findSensorCredentials(getState());
  if (!kept) return dispatch(verifyByPassword(getState().saveUsername.username));

  const mayGoOn = (await dispatch(passSensor(kept))) && (await dispatch(checkForUpdates()));
  return mayGoOn ? dispatch(verify(kept)) : { button: 'none' };
};

const verifyByPassword =
  (knownUsername: string, error?: string): Proof =>
  async dispatch => {
    const answer = await askForCredentials('enable', { knownUsername, error });
    return answer.button === 'yes' ? dispatch(verify(answer.fields)) : answer;
  };

/** After a refusal the password is typed: the sensor would send the same one until the lock-out. */
const verify =
  (credentials: Credentials): Proof =>
  async (dispatch, getState) => {
    const outcome = await dispatch(quickSendLogin(credentials, { loader: true }));
    if (outcome.ok) return { button: 'yes', fields: credentials };

    // Without a text the failure has a dialog of its own, which must stay.
    const error = outcome.reason === 'failed' && selectLoginError(getState());
    if (!error) return { button: 'none' };
    dispatch(clearLoginError());
    dispatch(clearServerError());
    return dispatch(verifyByPassword(credentials.username, error));
  };

/** Answers whether there is something to choose from, in a session that still lasts. */
const loadChoices = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  const openedAt = Date.now();
  const [accounts, beneficiaries] = await dispatch(
    behindLoader(() =>
      Promise.all([
        dispatch(getFinacleAccounts()),
        dispatch(getBeneficiaryDetails()),
        dispatch(getAccountAliases()),
      ]),
    ),
  );
  if (isLoggedOut()) return false;
  if (accounts.ok && beneficiaries.ok) {
    // The next dialog shows every balance, for no longer than any other screen does.
    const session = await appAuthToken.getSessionToken();
    SessionTimeout.reset(Number(session?.lifetime), openedAt);
    return true;
  }
  await dispatch(endLeftSession());
  dispatch(serverError());
  return false;
};
