/*
 * Switches Quick Send on and off. Setting it up writes the account and beneficiaries to storage,
 * then settles where the credentials go, and calls loadQuickSend once both are done. Switching off
 * forgets the stored setup before the same call. The credential store also serves the login by
 * sensor, so what it holds may belong to somebody else.
 */
import type { Credentials } from '@/platform/storage/credentialStore';
import { credentials as credentialStore } from '@/platform/storage/secureStorage';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupSnackbar } from '@/shared/overlays';
import { isSameUsername } from '@/shared/session/isSameUsername';
import { forgetQuickSend, storeQuickSend } from '@/shared/storage/quickSendStore';
import { isOff } from '@/shared/storage/storage';
import type { BankAccount } from '@/shared/types/accounts';
import type { Thunk } from '../../thunk';
import { readBiometricSwitch, setBiometricLogin } from '../auth/biometricLogin';
import { rememberUsername, saveUsername } from '../auth/username';
import { loadQuickSend } from '../beneficiaries/quickSendCopy';

/** Keeps all that Quick Send needs of the customer whom the bank has just recognised. */
export const enableQuickSend =
  (account: BankAccount, credentials: Credentials): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Read once, before the first wait, so that the id and the beneficiaries come from the same
    // moment even if the state changes while storage is written.
    const { auth, ownBankBeneficiaries } = getState();
    await storeQuickSend(
      credentials.username,
      { ...account, crmId: auth.crmId },
      ownBankBeneficiaries.beneficiaries,
    );
    await dispatch(keepCredentials(credentials));
    await dispatch(loadQuickSend());
    logEvent('Quick_Send_Setup_Completed');
  };

/** From now on the phone's sensor stands for them; without one, the username is remembered. */
const keepCredentials =
  (credentials: Credentials): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Just null takes this way; any other value goes on to the credential store.
    if (getState().global.biometryType === null) {
      dispatch(rememberUsername(true));
      dispatch(saveUsername(credentials.username));
      return;
    }

    // Kept credentials are replaced if the switch is off or the username matches, and null means
    // that there are none to protect. With the switch on and paul's kept, a setup by jane stops
    // here and leaves them alone.
    const [isSwitchedOn, kept] = await Promise.all([readBiometricSwitch(), credentialStore.read()]);
    const isTheirs = kept && isSameUsername(kept.username, credentials.username);
    // What can't be read may be another customer's.
    if (!isOff(isSwitchedOn) && kept !== null && !isTheirs) return;
    // The switch follows the write, so that the sensor login isn't turned on for credentials that
    // could not be stored.
    if (await credentialStore.replace(credentials)) await dispatch(setBiometricLogin(true));
  };

/**
 * The credentials and the sensor switch stay as they are, so a customer who logs in by sensor can
 * go on doing so.
 */
export const disableQuickSend = (): Thunk<Promise<void>> => async dispatch => {
  await forgetQuickSend();
  await dispatch(loadQuickSend());
  PopupSnackbar.show('Quick Send has been disabled.', PopupSnackbar.Duration.MEDIUM);
  logEvent('Quick_Send_Disabled');
};
