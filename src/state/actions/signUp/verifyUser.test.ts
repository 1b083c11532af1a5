import { connectBank } from '@tests/bank/connectBank';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import { popupSnackbarEvents, type SnackbarMessage } from '@/shared/overlays';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { createAppStore } from '../../store';
import { verifyUser } from './verifyUser';

const bank = connectBank();
let messages: (SnackbarMessage | null)[];

popupSnackbarEvents.listen(message => messages.push(message));

beforeEach(() => {
  messages = [];
});

const identity = { debitSubString: '1234', trn: '104582396', pin: 'encrypted' };

test.each([
  ['a wrong PIN counts without end', 'INVALID_PIN', 7, 8],
  ['a pause after three', 'PIN_COOLDOWN', 3, 3],
  ['a lock up to six', 'PIN_LOCKED', 5, 6],
  ['an unreadable count begins anew', 'INVALID_PIN', '7', 1],
])('%s', async (_, error, before, attempt) => {
  await storeDataToAsyncStorage('pinVerificationFailedCount', before);
  const body = { status: 403, error, errorMessage: 'Please try again.' };
  bank.answer('POST /api/user/verify', { status: 403, body });
  bank.answer('POST /api/user/notify', {});
  const { dispatch, getState } = createAppStore();
  const form = { reset: jest.fn(), change: jest.fn(), read: jest.fn() };
  const closeForm = formEvents.open(formConstants.userVerification, form);

  expect(await dispatch(verifyUser(identity))).toMatchObject({ ok: false });
  closeForm();
  expect(form.change.mock.calls).toEqual([['pin', '']]);
  expect(await getDataFromAsyncStorage('pinVerificationFailedCount')).toBe(attempt);
  expect(messages).toEqual([
    expect.objectContaining({ text: 'Please try again.', duration: 10_000 }),
  ]);
  expect(getState().global.serverError).toBe(false);
  while (bank.calls.length < 2) await new Promise(resolve => setTimeout(resolve, 5));
  expect(bank.calls[1]).toMatchObject({
    path: '/api/user/notify',
    body: {
      debitSubString: '1234',
      notificationDetails: { attempt, pinVerificationErrorState: error },
    },
  });
});

test.each([
  [500, true],
  [404, true],
  [409, false],
  [403, false],
])('status %s is our fault: %s', async (status, isOurs) => {
  bank.answer('POST /api/user/verify', { status, body: { status } });
  const { dispatch, getState } = createAppStore();
  await dispatch(verifyUser(identity));
  expect(getState().global.serverError).toBe(isOurs);
  expect(messages).toEqual([]);
});
