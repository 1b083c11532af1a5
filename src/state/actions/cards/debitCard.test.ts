import type { BankApi } from '@/networkRequests/BankApi';
import { PopupSnackbar } from '@/shared/overlays';
import { createAppStore } from '../../store';
import { tokenCodeQuestions } from '../challenge/tokenCodeQuestions';
import { changeDebitCardStatus, getDebitCardStatus } from './debitCard';

const active = { cardStatus: 'NORM', linkedAccounts: [] };
const mockBank = {
  getDebitCardStatus: jest.fn(async () => active),
  changeDebitCardStatus: jest.fn(),
} satisfies Partial<Record<keyof BankApi, unknown>>;
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

const challenge = { status: '401', rsaAAActionCode: 'CHALLENGE' };
const refusal = { status: '500' };

async function openStore() {
  const store = createAppStore();
  await store.dispatch(getDebitCardStatus());
  return {
    ...store,
    change: (answer: () => Promise<unknown>) => {
      mockBank.changeDebitCardStatus.mockImplementationOnce(answer);
      return store.dispatch(changeDebitCardStatus('block'));
    },
    card: () => store.getState().manageDebitCard,
  };
}

test('the first failure is told here, from the second on the screen sends to customer care', async () => {
  const show = jest.spyOn(PopupSnackbar, 'show');
  const { change, card } = await openStore();
  await change(() => Promise.reject(refusal));
  expect(show).toHaveBeenCalledTimes(1);
  await change(() => Promise.reject(refusal));
  expect(show).toHaveBeenCalledTimes(1);
  expect(card()).toMatchObject({ updateStatusRetryCount: 2 });

  await change(async () => {});
  expect(card()).toMatchObject({
    updateStatusRetryCount: 0,
    debitCardStatus: { cardStatus: 'PERC' },
  });
});

test('a cancelled token code is no failure, and the loader goes', async () => {
  jest.spyOn(tokenCodeQuestions, 'ask').mockResolvedValueOnce(undefined);
  const { change, card, getState } = await openStore();
  expect(await change(() => Promise.reject(challenge))).toMatchObject({ reason: 'cancelled' });
  expect(card()).toMatchObject({
    updateStatusRetryCount: 0,
    debitCardStatus: { cardStatus: 'NORM' },
  });
  expect(getState().global).toMatchObject({ isFetching: false, serverError: false });
});

test.each([
  ['fails', () => Promise.reject(refusal)],
  ['tells of the time before', async () => active],
])(
  'a card that was blocked at the second try stays so when the look after the first %s late',
  async (_, answer) => {
    jest.useFakeTimers();
    const { change, card } = await openStore();
    const late = new Promise(resolve => setTimeout(resolve, 20_000)).then(answer);
    mockBank.getDebitCardStatus.mockReturnValueOnce(late);
    const firstTry = change(() => Promise.reject(refusal));
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await firstTry).toMatchObject({ ok: false });

    await change(async () => {});
    await jest.advanceTimersByTimeAsync(10_000);
    expect(card()).toMatchObject({ debitCardStatus: { cardStatus: 'PERC' } });
  },
);

test('a block is told of, and stays, though the card was asked about meanwhile', async () => {
  jest.useFakeTimers();
  const { change, card, dispatch } = await openStore();
  const late = new Promise(resolve => setTimeout(resolve, 1000)).then(async () => active);
  const outcome = await change(async () => {
    mockBank.getDebitCardStatus.mockReturnValueOnce(late);
    void dispatch(getDebitCardStatus());
  });
  expect(outcome).toMatchObject({ ok: true });
  await jest.advanceTimersByTimeAsync(1000);
  expect(card()).toMatchObject({ debitCardStatus: { cardStatus: 'PERC' } });
});
