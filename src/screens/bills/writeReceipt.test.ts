import { account, payee } from '@tests/samples';
import { createAppStore } from '@/state/store';
import { writeReceipt } from './writeReceipt';

const source = account('500123456');
const light = { payee: payee(1, 'Light'), source, amount: 50 };
const water = { payee: payee(2, 'Water'), source, amount: 7.5 };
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
