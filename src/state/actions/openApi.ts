import { createApiClient } from '@/networkRequests/apiClient';
import type { BankApi } from '@/networkRequests/BankApi';
import type { AnsweredChallenge, Caller } from '@/networkRequests/Caller';
import { env } from '@/shared/environment';
import { appAuthToken } from '@/shared/session/appToken';
import type { AppState } from '../rootReducer';
import { waitForApiKey } from './global/startUp';
import { watchSession } from './watchSession';

/** The bank to ask, made anew for every call so that it carries the session's latest token. */
export async function openApi(
  getState: () => AppState,
  challenge?: AnsweredChallenge,
): Promise<BankApi> {
  // Nothing waits before the token is asked for, so it and the ids belong to one session.
  const { traceId, auth } = getState();
  const isLoggedOut = watchSession(getState);
  const [session] = await Promise.all([appAuthToken.getSessionToken(), waitForApiKey()]);
  const caller: Caller = {
    session,
    traceId: traceId.traceId,
    apiKey: getState().apiKey.apiKey,
    sessionId: auth.sessionId,
    challenge,
    isSessionAlive: () => !isLoggedOut(),
  };

  // Written out, so that the bundler leaves the local bank out of what customers get.
  const hasLocalBank =
    process.env.NODE_ENV === 'production' && process.env.EXPO_OS !== 'web'
      ? process.env.EXPO_PUBLIC_PROFILE === 'local'
      : process.env.EXPO_PUBLIC_PROFILE !== 'production';
  if (hasLocalBank && env.LOCAL_SERVER) {
    const { createLocalBank } = await import('@/mock/localBank');
    return createLocalBank(caller);
  }
  return createApiClient(caller);
}
