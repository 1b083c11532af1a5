import { actionTypes } from '../actionTypes';
import { rootReducer } from '../rootReducer';
import { selectBankAccounts, selectSavingsCheckings, selectTermDeposits } from './accounts';

const accounts = [
  { accountNumber: 'P', accountType: 'SAVINGS' },
  { accountNumber: 'Q', accountType: 'CHEQUING' },
  { accountNumber: 'R', accountType: 'TERM DEPOSITS' },
  { accountNumber: 'S', accountType: 'SAVINGS' },
  { accountNumber: 'T', accountType: 'INVESTMENTS' },
];
const aliases = [
  { accountNumber: 'Q', alias: 'bills' },
  { accountNumber: 'S', alias: 'Car' },
  { accountNumber: 'T', alias: '' },
];
const loaded = rootReducer(
  rootReducer(undefined, { type: actionTypes.FinacleAccounts.SUCCESS, payload: accounts }),
  { type: actionTypes.accountAlias.getAccountAlias.SUCCESS, payload: aliases },
);

const numbers = (list: readonly { readonly accountNumber: string }[]) =>
  list.map(({ accountNumber }) => accountNumber).join('');

test('nicknamed accounts come first, in the order of their nicknames', () => {
  expect(numbers(selectBankAccounts(loaded))).toBe('QSPRT');
});

test('savings come before chequing accounts, and other types have lists of their own', () => {
  expect(numbers(selectSavingsCheckings(loaded))).toBe('SPQ');
  expect(numbers(selectTermDeposits(loaded))).toBe('R');
});

test('an action about something else leaves the lists the same', () => {
  const later = rootReducer(loaded, { type: actionTypes.SERVER_ERROR });
  expect(selectSavingsCheckings(later)).toBe(selectSavingsCheckings(loaded));
});
