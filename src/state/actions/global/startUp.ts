import { uuid } from '@/platform/security/random';
import { encryptWithPublicKey } from '@/platform/security/rsaEncryption';
import { logEvent } from '@/shared/analytics/analytics';
import { env } from '@/shared/environment';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';

export const setTraceIdInStore = creator<string>(actionTypes.SET_TRACE_ID);
export const setApiKeyInStore = creator<string>(actionTypes.SET_API_KEY);

/** Draws the id under which the bank follows this run, anew after every logout. */
export const setTraceId = (): Thunk => dispatch => {
  dispatch(setTraceIdInStore(uuid()));
};

/** Keeps the API key as the bank wants it sent. Without a key, or its public key, it stays empty. */
export const setApiKey = (): Thunk<Promise<void>> => async dispatch => {
  if (!env.API_KEY || !env.PIN_VERIFICATION_PUBLIC_KEY) return;
  try {
    dispatch(
      setApiKeyInStore(await encryptWithPublicKey(env.PIN_VERIFICATION_PUBLIC_KEY, env.API_KEY)),
    );
  } catch {
    logEvent('API_KEY_Encryption_Failed');
  }
};
