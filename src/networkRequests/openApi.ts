import { env } from '@/shared/environment';
import { appAuthToken } from '@/shared/session/appToken';
import type { StoreTools } from '@/state/thunk';
import { createApiClient } from './apiClient';
import type { BankApi } from './BankApi';

/** The bank to ask, made anew for every action so that it carries the session's latest token. */
export async function openApi(tools: StoreTools): Promise<BankApi> {
  // Written out, so that the bundler leaves the local bank out of what customers get.
  if (process.env.EXPO_PUBLIC_PROFILE !== 'production' && env.LOCAL_SERVER) {
    const { createLocalBank } = await import('@/mock/localBank');
    return createLocalBank(tools);
  }
  return createApiClient(tools, await appAuthToken.getSessionToken());
}
