import { beneficiary, landlord, savings } from '@tests/samples';
import {
  selectDestinationAccount,
  selectSourceAccount,
  selectTransferAmount,
} from '@/state/actions/transfers/transfer';
import { createAppStore } from '@/state/store';
import { selectTransferProblem } from './transferProblem';

const may = beneficiary(7, 'Aunt May');

test.each([
  ['nothing', may, 0, 'amount'],
  ['a cent within the bank', may, 0.01, undefined],
  ['less than a dollar to another bank', landlord, 0.99, 'amount'],
  ['a dollar to another bank', landlord, 1, undefined],
])('a transfer of %s', (_, destination, amount, problem) => {
  const { dispatch, getState } = createAppStore();
  dispatch(selectSourceAccount(savings));
  dispatch(selectDestinationAccount(destination));
  dispatch(selectTransferAmount(amount));
  expect(selectTransferProblem(getState())).toBe(problem);
});
