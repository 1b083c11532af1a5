import { errorMessages } from '@/shared/texts/texts';
import { actionTypes } from '@/state/actionTypes';
import type { AppState } from '@/state/rootReducer';

/** Why the last check of a password has failed, for the dialog that asks again. */
export function selectLoginError({ global, auth }: AppState): string | undefined {
  if (global.serverError) return errorMessages.serverError;
  return auth.state === actionTypes.LOGOUT_SUCCESS ? undefined : (auth.error ?? undefined);
}
