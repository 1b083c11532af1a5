import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SceneParamsContext } from '@/navigation/sceneContext';
import type { BankApi } from '@/networkRequests/BankApi';
import type { Account } from '@/shared/types/accounts';
import { openAccount } from '@/state/actions/accounts/openAccount';
import { createAppStore } from '@/state/store';
import { AccountDetails } from './AccountDetails';
import { card, savings } from './testAccounts';

const mockBank = {
  getAccountDetails: jest.fn(),
  getCreditCardDetails: jest.fn(),
  getLoanAccount: jest.fn(),
  getBillPayees: async () => [],
} satisfies Partial<Record<keyof BankApi, unknown>>;
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

jest.useFakeTimers();

async function open(account: Account) {
  const store = createAppStore();
  await act(async () => store.dispatch(openAccount(account)));
  render(
    <Provider store={store}>
      <SceneParamsContext value={{ account }}>
        <AccountDetails />
      </SceneParamsContext>
    </Provider>,
  );
  await act(async () => {});
  return store;
}

const press = (button: string) => act(async () => void fireEvent.press(screen.getByText(button)));

const purchase = {
  transactionId: '1',
  transactionType: 'D',
  transactionAmount: 1250,
  transactionDate: '2022-07-06',
  transactionDesc: 'POS KINGSTON',
};

test('transactions that could not be loaded are asked for again, and filtered', async () => {
  mockBank.getAccountDetails.mockRejectedValueOnce({ status: 500 });
  await open(savings);
  screen.getByText('Unable To Retrieve Your Transactions');
  expect(screen.queryByText('JMD 0.00')).toBeNull();

  mockBank.getAccountDetails.mockResolvedValueOnce({ transactions: [purchase] });
  await press('RETRY');
  screen.getByText('Pos Kingston');
  screen.getByText('- $1,250.00');
  expect(screen.queryByText('RETRY')).toBeNull();

  await press('Incoming');
  expect(screen.queryByText('Pos Kingston')).toBeNull();
});

test('a card without transactions says so, and offers nothing to try again', async () => {
  mockBank.getCreditCardDetails.mockResolvedValueOnce({ status: 'A', transactions: [] });
  await open(card);
  screen.getByText('No Transactions Found');
  expect(screen.queryByText('RETRY')).toBeNull();
});

test('the terms of a loan show once they could be loaded', async () => {
  mockBank.getLoanAccount.mockRejectedValueOnce({ status: 500 });
  await open({ ...savings, accountType: 'LOANS' });
  expect(screen.queryByText('TRANSFER')).toBeNull();

  mockBank.getLoanAccount.mockResolvedValueOnce({
    currency: 'JMD',
    installmentAmount: -44182.34,
    nextPaymentDueDate: '2018-02-28',
    loanPeriod: 1,
  });
  await press('RETRY');
  screen.getByText('JMD 44,182.34');
  screen.getByText('Feb 28, 2018');
  screen.getByText('1 month');
});
