/*
 * Plays through the choices of a transfer on a fresh store: a source, a destination, and going on
 * to the details. The cases check when an earlier destination or sum is kept and when it is
 * dropped. Requests stay pending for good, so the state they expect comes from the choices alone.
 */
import { account, beneficiary, landlord } from '@tests/samples';
import { selectTransferSum } from '@/state/actions/transfers/transfer';
import { selectTransfer } from '@/state/selectors/transfer';
import { createAppStore } from '@/state/store';
import { chooseDestination, chooseSource, openTransactionDetails } from './choices';

// The bank never answers, so that only the choices count.
jest.mock('@/state/actions/openApi', () => ({ openApi: () => new Promise(() => undefined) }));

/**
 * Samples are in JMD unless another currency is given, so only the third differs from the rest.
 */
const [savings, chequing, dollars] = [account('1'), account('2'), account('3', 'USD')];

test.each([
  ['the same source again keeps the destination', savings, chequing],
  ['another source forgets it, as it may be that very account', chequing, null],
])('%s', (_, source, destination) => {
  const { dispatch, getState } = createAppStore();
  dispatch(chooseSource(savings));
  dispatch(chooseDestination(chequing));
  // The copy is a new object with the same account number, which shows that sources are compared
  // by number and not by identity.
  dispatch(chooseSource({ ...source }));
  expect(getState().transfer.destinationAccount).toEqual(destination);
});

// biome-ignore format: a table
test.each([
  ['to an own account in dollars', savings, dollars, { destination: '3', destinationType: 'INTERNAL_OWN', transferCurrency: 'JMD' }],
  ['from dollars to another customer', dollars, beneficiary(7, 'May'), { destination: 7, destinationType: 'INTERNAL_OTHER', transferCurrency: 'USD' }],
])("a transfer %s begins in its source's currency", (_, source, destination, transfer) => {
  const { dispatch, getState } = createAppStore();
  dispatch(chooseSource(source));
  dispatch(chooseDestination(destination));
  dispatch(openTransactionDetails());
  // An own account is known by its number, here `'3'`, and a beneficiary by the numeric id 7.
  expect(selectTransfer(getState())).toMatchObject({ ...transfer, fromAccountNumber: source.accountNumber });
});

// biome-ignore format: a table
test.each([
  ['stays as it was for a destination in its currency', account('4'), { amount: 500, transferCurrency: 'JMD' }],
  ['goes with its currency', account('5', 'USD'), { amount: 0, transferCurrency: 'USD' }],
])('on going back and on again, a sum %s', (_, next, sum) => {
  const { dispatch, getState } = createAppStore();
  dispatch(chooseSource(dollars));
  dispatch(chooseDestination(savings));
  dispatch(openTransactionDetails());
  // The sum is entered between a USD source and a JMD destination, where both currencies are
  // possible.
  dispatch(selectTransferSum(500, 'JMD'));

  // The source stays in USD. With account 4 in JMD the sum's currency is still one of the two, so
  // 500 stays; with account 5 both sides are in USD, so it falls back to 0 USD.
  dispatch(chooseDestination(next));
  dispatch(openTransactionDetails());
  expect(getState().transfer).toMatchObject(sum);
});

test('nothing can go to another bank before its way is chosen', () => {
  const { dispatch, getState } = createAppStore();
  dispatch(chooseSource(savings));
  dispatch(chooseDestination(landlord));
  // Source and destination are both set by now, so it takes more than these two to make a transfer
  // to another bank.
  expect(selectTransfer(getState())).toBeUndefined();
});
