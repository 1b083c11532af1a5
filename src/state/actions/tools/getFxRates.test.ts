import { rate } from '@tests/samples';
import type { FxRate } from '@/shared/types/tools';
import { createAppStore } from '../../store';
import { getFxRates } from './getFxRates';

const mockBank = { getFxRates: jest.fn() };
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

test('the rates of the pair that was asked for last stay, however late others come', async () => {
  const { dispatch, getState } = createAppStore();
  const pounds = [rate('GBP', 'CNS', 200)];
  let answerLate = (_: readonly FxRate[]) => {};
  mockBank.getFxRates
    .mockReturnValueOnce(new Promise(answer => (answerLate = answer)))
    .mockResolvedValueOnce(pounds);

  const late = dispatch(getFxRates('JMD', 'USD'));
  await dispatch(getFxRates('JMD', 'GBP'));
  answerLate([rate('USD', 'CNS', 160)]);
  await late;

  expect(getState().currencyConversion).toMatchObject({ isFetching: false, rates: pounds });
});
