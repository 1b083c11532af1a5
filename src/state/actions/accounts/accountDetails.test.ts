import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import {
  clearAccountDetails,
  getAccountDetails,
  getCreditCardDetails,
  getLoanAccount,
} from './accountDetails';

/** The calls that the bank has not answered yet, by account. */
const open = new Map<string, { answer(body: object): void; refuse(error: object): void }>();
const call = (accountKey: string) =>
  new Promise<object>((answer, refuse) => {
    open.set(accountKey, { answer, refuse });
  });
const mockBank = {
  getAccountDetails: call,
  getCreditCardDetails: call,
  getLoanAccount: call,
};
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

const balance = (availableBalance: number) => ({ availableBalance, transactions: [] });

test('a late answer never shows under the account that was opened after it', async () => {
  const { dispatch, getState } = createAppStore();
  const first = dispatch(getAccountDetails('A'));
  const second = dispatch(getAccountDetails('B'));
  await Promise.resolve();

  open.get('A')?.answer(balance(1));
  expect(await first).toMatchObject({ ok: false, reason: 'cancelled' });
  expect(getState().accountTransactions).toMatchObject({
    isFetching: true,
    availableBalance: null,
  });

  open.get('B')?.answer(balance(2));
  await second;
  expect(getState().accountTransactions).toMatchObject({ accountKey: 'B', availableBalance: 2 });
});

test('a failure from before a card was opened changes nothing', async () => {
  const { dispatch, getState } = createAppStore();
  const loan = dispatch(getLoanAccount('loan'));
  const card = dispatch(getCreditCardDetails('card'));
  await Promise.resolve();

  open.get('card')?.answer({ status: 'A' });
  await card;
  const shown = getState();
  open.get('loan')?.refuse({ status: 500 });
  await loan;
  expect(getState()).toBe(shown);
});

test('asked again, an account waits for the latest answer', async () => {
  const { dispatch, getState } = createAppStore();
  const first = dispatch(getAccountDetails('A'));
  await Promise.resolve();
  const older = open.get('A');
  const second = dispatch(getAccountDetails('A'));
  await Promise.resolve();

  open.get('A')?.answer(balance(2));
  await second;
  older?.refuse({ status: 504 });
  await first;
  expect(getState().accountTransactions).toMatchObject({ error: null, availableBalance: 2 });
});

test.each([
  ['leaving the details', clearAccountDetails()],
  ['a logout', { type: actionTypes.SET_TRACE_ID, payload: 'next' }],
])('%s leaves no room for an answer on its way', async (_, action) => {
  const { dispatch, getState } = createAppStore();
  const request = dispatch(getAccountDetails('A'));
  await Promise.resolve();
  dispatch(action);
  open.get('A')?.answer(balance(1));
  await request;
  expect(getState().accountTransactions.availableBalance).toBeNull();
});

test('a loan that could not be loaded stops waiting, and says so', async () => {
  const { dispatch, getState } = createAppStore();
  const request = dispatch(getLoanAccount('loan'));
  await Promise.resolve();
  open.get('loan')?.refuse({ status: 500 });
  await request;
  expect(getState()).toMatchObject({
    accountTransactions: { isFetching: false, error: { status: 500 } },
    global: { serverError: true },
  });
});
