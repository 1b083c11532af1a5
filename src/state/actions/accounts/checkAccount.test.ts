import { account, visa } from '@tests/samples';
import { PopupModal } from '@/shared/overlays';
import { keyOf } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import { actionTypes } from '../../actionTypes';
import { selectLatest } from '../../selectors/accounts';
import { createAppStore } from '../../store';
import { askToLook } from './checkAccount';
import { getFinacleAccounts } from './getAccounts';
import { loadDetails } from './openAccount';

const mockBank = {
  getFinacleAccounts: jest.fn(),
  getCreditCardAccounts: jest.fn(),
  getAccountDetails: async () => ({ transactions: [] }),
  getCreditCardDetails: async () => ({ transactions: [] }),
};
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

const settle = () => new Promise(resolve => setTimeout(resolve));

test.each<[string, Account]>([
  ['an account', { ...account('500123456'), availableBalance: '900' }],
  ['a card', { ...visa, availableBalance: 900 }],
])('after a lost order and a lost line, a second try tells what %s holds', async (_, before) => {
  const { dispatch, getState } = createAppStore();
  const balance = () => selectLatest(getState(), before).availableBalance;
  const lists = [mockBank.getFinacleAccounts, mockBank.getCreditCardAccounts];
  const list = 'serialNumber' in before ? actionTypes.PrimeAccounts : actionTypes.FinacleAccounts;
  dispatch({ type: list.SUCCESS, payload: [before] });

  const dialog = jest.spyOn(PopupModal, 'confirm');
  void dispatch(askToLook([keyOf(before)], {}));
  // A slow answer from before the order comes while the customer reads.
  dispatch({ type: list.SUCCESS, payload: [before] });
  for (const ask of lists) ask.mockRejectedValue(new Error('lost'));
  const [question] = dialog.mock.lastCall ?? [];
  if (typeof question === 'object') question.onDismiss?.({});
  await settle();
  expect(balance()).toBeUndefined();

  for (const ask of lists) ask.mockResolvedValue([{ ...before, availableBalance: 400 }]);
  await dispatch(loadDetails(before));
  await settle();
  expect(balance()).toBe(400);
});

test('a list that is known takes no harm where an opened account could not renew it', async () => {
  const { dispatch, getState } = createAppStore();
  const savings = account('500123456');
  const hasFailed = async () => {
    await dispatch(loadDetails(savings));
    await settle();
    return getState().finacleAccounts.error !== null;
  };
  mockBank.getFinacleAccounts.mockRejectedValue(new Error('lost'));
  await dispatch(getFinacleAccounts());
  expect(await hasFailed()).toBe(true);

  mockBank.getFinacleAccounts.mockResolvedValueOnce([savings]);
  await dispatch(getFinacleAccounts());
  expect(await Promise.all([hasFailed(), hasFailed()])).toEqual([false, false]);
  expect(await hasFailed()).toBe(false);
});
