/*
 * Sends one Quick Send through submitQuickAction with the bank's answers faked, and compares the
 * transfer request and the receipt with what is expected of them.
 */
import { connectBank } from '@tests/bank/connectBank';
import { account, beneficiary } from '@tests/samples';
import { createAppStore } from '@/state/store';
import { submitQuickAction } from './submitQuickAction';

const bank = connectBank();

test("a Quick Send goes out, and is receipted, in its account's currency", async () => {
  bank.answer('POST /api/transfer/me-to-you', { body: { transferStatus: 'SUCCESS' } });
  const receipt = await createAppStore().dispatch(
    submitQuickAction({
      quickAction: 'QUICK_SEND',
      source: account('500123456', 'USD'),
      recipient: beneficiary(7, 'May'),
      amount: 25,
      remarks: 'Lunch',
    }),
  );

  // Matching against an array of one also demands that the transfer is sent just once. The body
  // may hold further fields.
  expect(bank.callsTo('/api/transfer/me-to-you')).toMatchObject([
    { body: { fromAccountNumber: '500123456', beneficiaryId: 7, amount: 25, currency: 'USD' } },
  ]);
  expect(receipt).toMatchObject({ amount: 25, currency: 'USD' });
});
