/*
 * Runs a made-up payment through request and checks when it is sent again and how it ends. The
 * bank's replies are queued on sent, and a challenge puts a question into tokenCodeQuestions,
 * which the tests answer from outside while the payment is still pending. A code is the one thing
 * that leads to another attempt; failures, denials, logouts and unanswered questions end it after
 * the first.
 */
import { TimeoutError } from '@/shared/errors';
import { createAppStore } from '../store';
import { tokenCodeQuestions } from './challenge/tokenCodeQuestions';
import { setTraceId } from './global/startUp';
import { request } from './request';
import { logout } from './session/logout';

const sent = jest.fn();
/**
 * Payee and amount are passed on to the mock without the api, so that the values of each attempt
 * can be compared.
 */
const pay = request(
  { REQUEST: 'PAY_REQUEST', SUCCESS: 'PAY_SUCCESS', FAILURE: 'PAY_FAILURE' },
  async (_, payee: string, amount: number) => sent(payee, amount),
  { loader: true, sensitive: true, serverError: 'empty' },
);

const challenge = { status: 401, rsaAAActionCode: 'CHALLENGE' };
/**
 * Each error serves one attempt, in the order given; what a test queues afterwards answers the
 * attempts after those.
 */
const refuse = (...errors: readonly unknown[]) => {
  for (const error of errors) sent.mockRejectedValueOnce(error);
};

/**
 * The question turns up some asynchronous steps after the dispatch. The timer lets those run
 * between two looks, and if no question comes, the test ends by its time limit.
 */
async function nextQuestion() {
  while (tokenCodeQuestions.read().length === 0) await new Promise(resolve => setTimeout(resolve));
  return tokenCodeQuestions.read()[0];
}

let store: ReturnType<typeof createAppStore>;

beforeEach(() => {
  sent.mockReset();
  store = createAppStore();
  store.dispatch(setTraceId());
});

afterEach(() => jest.restoreAllMocks());

test('a payment goes out again as it was, once for each code of the customer', async () => {
  refuse(challenge, { ...challenge, message: 'ACCESS_DENIED' });
  sent.mockResolvedValueOnce('paid');
  const outcome = store.dispatch(pay('water', 12.5));

  for (const code of ['111111', '222222']) {
    const question = await nextQuestion();
    // The loader has to be off while the customer is asked, though the payment as a whole is still
    // under way.
    expect(store.getState().global.isFetching).toBe(false);
    question?.answer(code);
  }
  expect(await outcome).toEqual({ ok: true, data: 'paid' });
  // One first attempt and one for each of the two codes make three, all with the same payee and
  // amount.
  expect(sent.mock.calls).toEqual(Array(3).fill(['water', 12.5]));
});

test.each([
  ['a time-out, which may have paid', new TimeoutError(30_000), 'failed', true],
  ['a failure without a word', {}, 'failed', true],
  ['a refusal', { status: 400 }, 'failed', false],
  ['a denial', { status: 403, rsaAAActionCode: 'DENY' }, 'denied', false],
])('a payment is not repeated after %s', async (_, error, reason, isServerError) => {
  refuse(error);
  expect(await store.dispatch(pay('water', 12.5))).toEqual({ ok: false, reason, error });
  expect(sent).toHaveBeenCalledTimes(1);
  // The server error is raised for the two failures that carry no status, but not for the 400 or
  // the denial. The loader is off in each case.
  expect(store.getState().global).toMatchObject({ isFetching: false, serverError: isServerError });
});

test('a challenge that comes after a logout asks the next customer for no code', async () => {
  // The mock would give a code at once, so a question asked in spite of the logout would also show
  // as a second attempt.
  const ask = jest.spyOn(tokenCodeQuestions, 'ask').mockResolvedValue('111111');
  // The logout happens while the payment is with the bank, so the session that sent it is over by
  // the time the challenge arrives.
  sent.mockImplementationOnce(() => {
    store.dispatch(logout());
    throw challenge;
  });

  expect(await store.dispatch(pay('water', 12.5))).toMatchObject({ reason: 'cancelled' });
  expect(ask).not.toHaveBeenCalled();
  expect(sent).toHaveBeenCalledTimes(1);
});

test.each([
  ['gives no code', () => tokenCodeQuestions.read()[0]?.answer()],
  ['is logged out while asked for one', () => store.dispatch(logout())],
])('a payment ends when the customer %s', async (_, leave) => {
  refuse(challenge);
  const outcome = store.dispatch(pay('water', 12.5));
  // Leaving too early would find no question to answer, and the payment would then wait for a
  // reply that never comes.
  await nextQuestion();
  leave();
  expect(await outcome).toMatchObject({ ok: false, reason: 'cancelled' });
  expect(sent).toHaveBeenCalledTimes(1);
  // Giving up is no failure, so no server error may be left behind for the customer to see.
  expect(store.getState().global).toMatchObject({ isFetching: false, serverError: false });
});
