import { actionTypes } from '../../actionTypes';
import { accountTransactions } from './accountTransactions';

const ask = (accountKey: string) => ({
  type: actionTypes.GET_ACCOUNT_DETAILS_REQUEST,
  payload: accountKey,
});
const shown = accountTransactions(accountTransactions(undefined, ask('100')), {
  type: actionTypes.GET_ACCOUNT_DETAILS_SUCCESS,
  payload: { availableBalance: 50, transactions: [{ transactionId: 'a' }] },
});

test('asking again for the same account keeps its figures on screen', () => {
  expect(accountTransactions(shown, ask('100'))).toEqual({ ...shown, isFetching: true });
});

test('another account never shows the figures of the one before', () => {
  expect(accountTransactions(shown, ask('200'))).toMatchObject({
    accountKey: '200',
    availableBalance: null,
    selectedAccountTransactions: [],
  });
});
