import { sessionToken } from '@tests/bank/sessionToken';
import { opening } from '@/platform/otherApps/opening';
import { router } from '@/routing/router';
import { appAuthToken } from '@/shared/session/appToken';
import { getAllActions } from '@/state/actions/allActions';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { requestProfileDeletion } from './requestProfileDeletion';

const composeMail = jest.spyOn(opening, 'composeMail').mockResolvedValue(true);

async function request() {
  const store = createAppStore();
  const profile = { firstName: 'ANN', lastName: "O'NEIL & CO" };
  store.dispatch({ type: actionTypes.UserProfile.SUCCESS, payload: profile });
  await requestProfileDeletion({ ...store, router, actions: getAllActions(store.dispatch) });
  return store.getState().global.serverError;
}

beforeEach(() => appAuthToken.storeSessionToken({ sessionToken: sessionToken({ crmId: '42' }) }));

test('the mail says whose profile is meant', async () => {
  expect(await request()).toBe(false);
  const [mail] = composeMail.mock.lastCall ?? [];
  expect(mail?.subject).toBe('Delete Profile');
  expect(mail?.body.split('\r\n').slice(1)).toEqual([
    '',
    'Customer Id: 42',
    "Name: Ann O'neil & Co ",
    'Contact Number: ',
  ]);
});

test('without a customer or a mail app, the failure is told', async () => {
  composeMail.mockResolvedValueOnce(false);
  expect(await request()).toBe(true);

  await appAuthToken.deleteSessionToken();
  expect(await request()).toBe(true);
  expect(composeMail).toHaveBeenCalledTimes(1);
});
