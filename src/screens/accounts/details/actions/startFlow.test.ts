/*
 * Dispatches each starter on a fresh store and checks that the very same account object becomes
 * the source in the flow's own slice, and that the global transaction type matches.
 */
import { savings } from '@tests/samples';
import { createAppStore } from '@/state/store';
import { startBillPayment, startTopUp, startTransfer } from './startFlow';

test.each([
  ['transfer', startTransfer, 'Transfer'],
  ['billPayment', startBillPayment, 'Bill Pay'],
  ['mobileTopUp', startTopUp, 'Top-Up'],
] as const)('%s starts from the open account', (slice, start, transactionType) => {
  const { dispatch, getState } = createAppStore();
  dispatch(start(savings));
  expect(getState()[slice].sourceAccount).toBe(savings);
  expect(getState().global.transactionType).toBe(transactionType);
});
