/*
 * Checks what the customer hears when asking for money fails. A status that begins with 4 is a
 * plain refusal, while a time-out or a 500 leaves open whether the other customer was asked.
 */
import { TimeoutError } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import { createAppStore } from '../../store';
import { sendQuickRequestPushNotification } from './sendQuickRequestPushNotification';

const mockBank = { sendQuickRequestPushNotification: jest.fn() };
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

const request = {
  amount: 5,
  beneficiaryAccountNumber: '1',
  remark: '',
  senderAccountNumber: '2',
};

test.each([
  ['refused', { status: '403' }, 'Request was not successful'],
  ['lost', new TimeoutError(30_000), expect.stringContaining('may have been sent')],
  ['lost in the bank', { status: '500' }, expect.stringContaining('may have been sent')],
])('a money request that was %s is told as that', async (_, error, told) => {
  const bars = jest.spyOn(PopupSnackbar, 'refuse');
  mockBank.sendQuickRequestPushNotification.mockRejectedValue(error);
  expect(await createAppStore().dispatch(sendQuickRequestPushNotification(request))).toBe(false);
  // For the uncertain rows just the telling part of the text is matched, so its advice can be
  // reworded without breaking the test.
  expect(bars.mock.calls.map(([text]) => text)).toEqual([told]);
});
