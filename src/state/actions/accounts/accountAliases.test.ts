import type { BankApi } from '@/networkRequests/BankApi';
import { actionTypes } from '../../actionTypes';
import { selectBankAccounts } from '../../selectors/accounts';
import { createAppStore } from '../../store';
import { createAccountAlias, updateAccountAlias } from './accountAliases';

const mockBank = {
  createAccountAlias: jest.fn(async () => {}),
  updateAccountAlias: jest.fn(async () => {}),
  getAccountAliases: jest.fn(),
  getFinacleAccounts: async () => accounts,
} satisfies Partial<Record<keyof BankApi, unknown>>;
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

const accounts = [{ accountNumber: '1', accountType: 'SAVINGS' }];
const named = (alias: string) => ({ accountNumber: '1', accountType: 'SAVINGS', alias });

function openStore() {
  const store = createAppStore();
  store.dispatch({ type: actionTypes.FinacleAccounts.SUCCESS, payload: accounts });
  return store;
}

test.each([
  ['the bank sends the new list', async () => [named('Holiday')]],
  ['the new list cannot be loaded', () => Promise.reject({ status: 500 })],
])('a saved nickname shows on its account when %s', async (_, list) => {
  const { dispatch, getState } = openStore();
  mockBank.getAccountAliases.mockImplementation(list);

  expect(await dispatch(createAccountAlias(named('Holiday')))).toMatchObject({ ok: true });
  expect(selectBankAccounts(getState())).toMatchObject([{ alias: 'Holiday' }]);
  expect(getState().global.isFetching).toBe(false);

  mockBank.getAccountAliases.mockRejectedValue({ status: 500 });
  await dispatch(updateAccountAlias(named('Car')));
  expect(selectBankAccounts(getState())).toMatchObject([{ alias: 'Car' }]);
});

test('a nickname that another account has is refused, and the loader goes', async () => {
  const { dispatch, getState } = openStore();
  mockBank.createAccountAlias.mockRejectedValueOnce({ status: '409' });
  expect(await dispatch(createAccountAlias(named('Car')))).toMatchObject({
    ok: false,
    error: { status: '409' },
  });
  expect(getState().global.isFetching).toBe(false);
});
