import type { BankApi } from '@/networkRequests/BankApi';
import { createAppStore } from '../../store';
import type { Thunk } from '../../thunk';
import { getBankAccountStatements, getCreditCardStatements } from './statements';

const answers: Record<string, () => void> = {};
const answerLater = (account: string) =>
  new Promise(resolve => {
    answers[account] = () => resolve([{ account }]);
  });
const mockBank = {
  getBankAccountStatements: answerLater,
  getCreditCardStatements: answerLater,
} satisfies Partial<Record<keyof BankApi, unknown>>;
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

type Ask = (account: string) => Thunk<Promise<unknown>>;

test.each<[list: 'bankAccountStatements' | 'creditCardStatements', Ask]>([
  [
    'bankAccountStatements',
    account => getBankAccountStatements(account, '2020-01-31', '2022-01-31'),
  ],
  ['creditCardStatements', getCreditCardStatements],
])('%s that come late never show under another account', async (list, getStatements) => {
  const { dispatch, getState } = createAppStore();
  const left = dispatch(getStatements('left'));
  const opened = dispatch(getStatements('opened'));
  await new Promise(setImmediate);

  answers.opened?.();
  await opened;
  answers.left?.();
  await left;
  expect(getState()[list].statements).toEqual([{ account: 'opened' }]);
});
