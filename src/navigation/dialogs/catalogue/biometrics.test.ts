/*
 * Checks that accepting the biometric offer switches the login on only if the password could be
 * stored, and otherwise raises the server error.
 */
import { credentials } from '@/platform/storage/secureStorage';
import { router } from '@/routing/router';
import { keptCredentials } from '@/state/actions/session/keptCredentials';
import { createAppStore } from '@/state/store';
import { findDialog } from '../findDialog';

test.each([
  ['is used from then on', true],
  ['cannot be used where the phone keeps no password, which is told', false],
])('a sensor that the customer has enabled %s', async (_, isKept) => {
  jest.spyOn(credentials, 'replace').mockResolvedValue(isKept);
  // Must come before the dialog is built, because `withCustomData` takes the credentials at that
  // moment and not when the button is pressed.
  keptCredentials.keep({ username: 'ann', password: 'secret' });
  const { dispatch, getState } = createAppStore();
  const tools = { dispatch, getState, router };
  const offer = findDialog('EnableBiometricAuthentication')?.withCustomData?.(tools, undefined);
  // The action is asynchronous although its type says void; without the wait the state would be
  // read too early.
  await offer?.yesButtonAction?.(tools);

  const { biometryAuthenticationStatus, serverError } = getState().global;
  expect({ isUsed: biometryAuthenticationStatus === true, serverError }).toEqual({
    isUsed: isKept,
    serverError: !isKept,
  });
});
