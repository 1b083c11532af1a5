/*
 * Fills a real store with accounts and exchange rates through its reducers, then checks which of
 * the two sets of steps the selector picks. The cases cover both sides of the limit and whatever
 * leaves the total unknown.
 */
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { brindelNextSteps, selectNextSteps, zavTokenManagementNextSteps } from './nextSteps';

const account = (currency: string, accountBalance?: string, accountType = 'SAVINGS') => ({
  currency,
  accountBalance,
  accountType,
});
/**
 * At 150 a dollar the first case comes to 149,850 + 150 = 150,000; at 140 it would be 149,990. The
 * second case lies one cent higher and must tip the outcome.
 */
const dollar = [
  { baseCurrency: 'USD', rateCode: 'CNB', units: 140 },
  { baseCurrency: 'USD', rateCode: 'CNS', units: 150 },
];
/**
 * The test compares with toBe, so the selector has to return these very objects, not copies.
 */
const ways = { website: zavTokenManagementNextSteps, portal: brindelNextSteps };

test.each([
  ['the threshold itself', [account('JMD', '149850'), account('USD', '1')], dollar, 'website'],
  ['one cent more', [account('JMD', '149850.01'), account('USD', '1')], dollar, 'portal'],
  [
    'a large deposit',
    [account('JMD', '5'), account('JMD', '900000', 'TERM DEPOSITS')],
    [],
    'website',
  ],
  ['a currency without a rate', [account('GBP', '1')], dollar, 'portal'],
  ['no rates at all', [account('USD', '1')], [], 'portal'],
  ['an unknown balance', [account('JMD')], dollar, 'portal'],
  ['no list of accounts', [], dollar, 'portal'],
] as const)('%s', (_, accounts, rates, way) => {
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.FinacleAccounts.SUCCESS, payload: accounts });
  dispatch({ type: actionTypes.GET_FXRATES_SUCCESS, payload: { rates } });
  expect(selectNextSteps(getState())).toBe(ways[way]);
});
