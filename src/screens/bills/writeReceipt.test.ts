/*
 * Checks which bill a receipt borrows from when the bank leaves something out. A detail may be
 * filled in only if a single bill fits; otherwise it stays empty. The last test puts two payees
 * with one nickname into the store, to see that the receipt still tells them apart.
 */
import { account, payee } from '@tests/samples';
import { fieldMapping } from '@/mock/payments/payees';
import { requestTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { writeReceipt } from './writeReceipt';

const source = account('500123456');
const light = { payee: payee(1, 'Light'), source, amount: 50 };
const water = { payee: payee(2, 'Water'), source, amount: 7.5 };
/**
 * An answer in which the bank names nothing: the amount and currency are absent, the nickname and
 * account number are empty. Each row lays its own details over it.
 */
const bare = {
  status: 'Pending',
  payeeNickname: '',
  accNo: '',
  txnCode: '',
  txnId: '',
  finacleTxnId: '',
};

test.each([
  ["the bank's word", [light], { amount: 49, currency: 'USD' }, ['Light', 'USD', 49]],
  ['the only bill', [light], {}, ['Light', 'JMD', 50]],
  ['the bill of that payee', [light, water], { payeeNickname: 'Water' }, ['Water', 'JMD', 7.5]],
  [
    'no guess between namesakes',
    [light, light],
    { payeeNickname: 'Light' },
    ['Light', '', undefined],
  ],
  ['no guess among several bills', [light, water], {}, ['', '', undefined]],
])('a receipt tells %s', (_, bills, told, shown) => {
  const receipt = writeReceipt(createAppStore().getState(), { ...bare, ...told }, bills);
  expect([receipt.destination.accountName, receipt.currency, receipt.amount]).toEqual(shown);
});

test('a receipt tells which of two payees with one nickname was paid', () => {
  const { dispatch, getState } = createAppStore();
  const [mine, mamas] = ['1111', '2222'].map((number, id) => ({
    ...payee(id, 'Light'),
    merchantFieldMappings: [fieldMapping(1, 'JPSC_CUST_PRMS_MFM', number)],
  }));
  // The success action is dispatched by hand, which fills the payees without a request. Both must
  // be in the store, since the number is added to tell the paid one from its namesake.
  dispatch({ type: requestTypes('GET_BILL_PAYEES').SUCCESS, payload: [mine, mamas] });
  // By its type an element taken from an array may be undefined, hence the guard; two numbers are
  // mapped above, so the bill is there.
  const bills = mamas ? [{ ...light, payee: mamas }] : [];
  const receipt = writeReceipt(getState(), { ...bare, payeeNickname: 'Light' }, bills);
  expect(receipt.destination.accountName).toBe('Light (•••2222)');
});
