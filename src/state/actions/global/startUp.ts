import { uuid } from '@/platform/security/random';
import { encryptWithPublicKey } from '@/platform/security/rsaEncryption';
import { logEvent } from '@/shared/analytics/analytics';
import { env } from '@/shared/environment';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';

const setTraceIdInStore = creator<string>(actionTypes.SET_TRACE_ID);
const setApiKeyInStore = creator<string>(actionTypes.SET_API_KEY);

/** Draws the id under which the bank follows this run, anew after every logout. */
export const setTraceId = (): Thunk => dispatch => {
  try {
    dispatch(setTraceIdInStore(uuid()));
  } catch (error) {
    logEvent(`Error_Setting_Trace_Id, ${error}`);
  }
};

let encryption = Promise.resolve();

/** Waits until the API key is in the store, or is known to be missing. */
export const waitForApiKey = () => encryption;

/** Keeps the API key as the bank wants it sent. Without a key, or its public key, it stays empty. */
export const setApiKey = (): Thunk<Promise<void>> => dispatch => {
  encryption = dispatch(encryptApiKey());
  return encryption;
};

const encryptApiKey = (): Thunk<Promise<void>> => async dispatch => {
  if (!env.API_KEY) return;
  if (!env.PIN_VERIFICATION_PUBLIC_KEY) return logEvent('Error_Setting_Api_Key');
  try {
    dispatch(
      setApiKeyInStore(await encryptWithPublicKey(env.PIN_VERIFICATION_PUBLIC_KEY, env.API_KEY)),
    );
  } catch (error) {
    logEvent('API_KEY_Encryption_Failed', { error: String(error) });
  }
};
