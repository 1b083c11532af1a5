import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import type { Thunk } from '../../thunk';

/** Empties the password on the login screen, and a username that the phone isn't to remember. */
export const clearLoginCredentials = (): Thunk => (_, getState) => {
  formEvents.change(formConstants.login, 'password', '');
  if (!getState().saveUsername.isUsernameSaved) {
    formEvents.change(formConstants.login, 'username', '');
  }
};
