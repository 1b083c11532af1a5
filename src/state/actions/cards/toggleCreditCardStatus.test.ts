import type { BankApi } from '@/networkRequests/BankApi';
import { createAppStore } from '../../store';
import { getCreditCardDetails } from '../accounts/accountDetails';
import { toggleCreditCardStatus } from './toggleCreditCardStatus';

const mockBank = {
  getCreditCardDetails: jest.fn(),
  toggleCreditCardStatus: async () => {},
} satisfies Partial<Record<keyof BankApi, unknown>>;
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

test('a blocked card shows as blocked, also when it cannot be read again', async () => {
  const { dispatch, getState } = createAppStore();
  mockBank.getCreditCardDetails.mockResolvedValueOnce({ status: 'A', creditLimit: 900 });
  await dispatch(getCreditCardDetails('1'));

  mockBank.getCreditCardDetails.mockRejectedValueOnce({ status: 500 });
  await dispatch(toggleCreditCardStatus('1', 'block'));
  await new Promise(process.nextTick);
  expect(getState().accountTransactions).toMatchObject({
    error: { status: 500 },
    creditCardBalances: { status: 'I', creditLimit: 900 },
  });
});

test('another card that is open by then keeps its own status', async () => {
  const { dispatch, getState } = createAppStore();
  mockBank.getCreditCardDetails.mockResolvedValue({ status: 'A' });
  await dispatch(getCreditCardDetails('2'));
  await dispatch(toggleCreditCardStatus('1', 'block'));
  expect(getState().accountTransactions).toMatchObject({
    accountKey: '2',
    creditCardBalances: { status: 'A' },
  });
});
