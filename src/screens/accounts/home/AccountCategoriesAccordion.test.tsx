import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { BankApi } from '@/networkRequests/BankApi';
import { router } from '@/routing/router';
import { createAppStore } from '@/state/store';
import { AccountCategoriesAccordion } from './AccountCategoriesAccordion';

const account = (accountNumber: string, accountType: string, accountBalance: string) => ({
  accountNumber,
  accountType,
  accountBalance,
  currency: 'JMD',
});
const mockBank = {
  getFinacleAccounts: jest.fn(),
  getCreditCardAccounts: async () => [],
  getCapitalMarketAccounts: jest.fn(async () => ({ accounts: [] })),
  getAccountDetails: jest.fn(async () => ({ availableBalance: 1, transactions: [] })),
} satisfies Partial<Record<keyof BankApi, unknown>>;
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

// Nothing moves by itself.
jest.useFakeTimers();

const openHome = () =>
  render(
    <Provider store={createAppStore()}>
      <AccountCategoriesAccordion onGrow={() => {}} />
    </Provider>,
  );

const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

test('accounts that cannot be loaded are loaded by a press, and counted and summed', async () => {
  mockBank.getFinacleAccounts.mockRejectedValueOnce({ status: 500 });
  openHome();
  await press('Bank Accounts');
  screen.getByText('Error loading your bank accounts. Tap to retry.');

  mockBank.getFinacleAccounts.mockResolvedValueOnce([
    account('0001907', 'SAVINGS', '100.10'),
    account('0008265', 'CHEQUING', '74000.20'),
    account('0002358', 'LOANS', '-5'),
  ]);
  await press('Error loading your bank accounts. Tap to retry.');
  screen.getByText(/• 2/);
  screen.getByText('JMD 74,100.30');
  expect(screen.queryByText(/Tap to retry/)).toBeNull();
});

test('a pressed account opens with its details on the way', async () => {
  mockBank.getFinacleAccounts.mockResolvedValueOnce([account('0001907', 'SAVINGS', '100')]);
  const push = jest.spyOn(router, 'push');
  openHome();
  await press('Bank Accounts');
  await press('ACCOUNT DETAILS');
  expect(push).toHaveBeenCalledWith('AccountDetails', {
    account: expect.objectContaining({ accountNumber: '0001907' }),
  });
  expect(mockBank.getAccountDetails).toHaveBeenCalledWith('0001907');
});

test('investments are loaded each time they are opened', async () => {
  mockBank.getFinacleAccounts.mockResolvedValueOnce([]);
  openHome();
  expect(mockBank.getCapitalMarketAccounts).not.toHaveBeenCalled();
  await press('Investments');
  await press('Investments');
  await press('Investments');
  expect(mockBank.getCapitalMarketAccounts).toHaveBeenCalledTimes(2);
  screen.getByText('No investment accounts present.');
});
