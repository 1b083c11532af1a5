/*
 * Runs the thunks built on `load`, together with the feature check and the loader, against a real
 * store and a mock bank. The tests hold the bank's answers back and release them in a chosen
 * order, because what matters here is timing: late answers, shared requests, and logouts in the
 * middle of a wait. Most steps therefore come in pairs, an action and then `settle`.
 */
import { payee } from '@tests/samples';
import { createAppStore } from '../store';
import { checkFeature } from './configuration/features';
import { behindLoader } from './global/loader';
import { setTraceId } from './global/startUp';
import { known } from './load';
import { getBillPayeesQuietly } from './payments/billPayee';
import { deletePayee } from './payments/payees';
import { logout } from './session/logout';

const mockBank = {
  getBillPayees: jest.fn(),
  deletePayee: jest.fn(),
  getToggledFeatures: jest.fn(),
};
jest.mock('./openApi', () => ({ openApi: async () => mockBank }));

/** Answers that come when the test says so, in any order. */
function heldBack() {
  const answers: ((payees: object[] | Error) => void)[] = [];
  mockBank.getBillPayees.mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        // An Error given to an answer makes that request fail; a list makes it succeed.
        answers.push(answer => (answer instanceof Error ? reject(answer) : resolve(answer)));
      }),
  );
  return answers;
}

/**
 * A timer fires after the promise callbacks that are already queued, so awaiting this lets a thunk
 * get as far as the mock bank, or take in its answer.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));
const water = payee(1, 'Water');
const light = payee(2, 'Light');

let store: ReturnType<typeof createAppStore>;
const shown = () => store.getState().billPayee.billPayeeAccounts.map(it => it.payeeNickname);

beforeEach(() => {
  mockBank.getBillPayees.mockReset();
  // The loads live in their modules and outlast a test, but `known` passes over a question that
  // was asked with another store's getState.
  store = createAppStore();
  store.dispatch(setTraceId());
});

test('a list that was asked for before a deletion does not bring the payee back', async () => {
  const answers = heldBack();
  const older = store.dispatch(getBillPayeesQuietly());
  await settle();
  await store.dispatch(deletePayee(1));
  await settle();
  // The request that follows the deletion is answered first. The older answer, which still holds
  // Water, comes last and must change neither the store nor what its own caller gets.
  answers[1]?.([light]);
  await settle();
  answers[0]?.([water, light]);

  expect(await older).toEqual({ ok: true, data: [light] });
  expect(shown()).toEqual(['Light']);
});

test('a decision joins the load that runs, takes its answer later, and repeats one that failed', async () => {
  const answers = heldBack();
  const ask = () => store.dispatch(known(getBillPayeesQuietly));
  // The first dispatch records its question at once, so `ask` finds it under way and waits for the
  // same outcome.
  const both = [store.dispatch(getBillPayeesQuietly()), ask()];
  await settle();
  answers[0]?.(new Error('lost'));
  expect(await Promise.all(both)).toMatchObject([{ ok: false }, { ok: false }]);

  const repeated = ask();
  await settle();
  answers[1]?.([]);
  // The second `ask` finds an answered question and sends nothing, which leaves the count at two.
  // After the logout that answer no longer counts, and a third request goes out.
  expect([await repeated, await ask()]).toMatchObject([{ ok: true }, { ok: true }]);
  expect(answers).toHaveLength(2);

  store.dispatch(logout());
  void ask();
  await settle();
  expect(answers).toHaveLength(3);
});

test('whoever has pressed is told of a failure, unless they have logged out meanwhile', async () => {
  const answers = heldBack();
  const press = () => store.dispatch(known(getBillPayeesQuietly, { loader: true }));
  for (const isLoggedOut of [false, true]) {
    const outcome = press();
    await settle();
    if (isLoggedOut) store.dispatch(logout());
    // The list of answers grows with each round, so the last one belongs to the press just made.
    answers.at(-1)?.(new Error('lost'));
    await outcome;
    expect(store.getState().global.serverError).toBe(!isLoggedOut);
  }
});

test('a feature that the next customer has decides nothing for the last one', async () => {
  const answers: ((toggles: object[]) => void)[] = [];
  mockBank.getToggledFeatures.mockImplementation(
    () => new Promise(resolve => void answers.push(resolve)),
  );
  const isOn = store.dispatch(checkFeature('transfers'));
  await settle();
  store.dispatch(logout());
  await settle();
  // Newest first: the answer to the old customer's question arrives when the store has already
  // moved on.
  for (const answer of answers.reverse()) {
    answer([{ featureName: 'transfers', android: true, ios: true }]);
    await settle();
  }
  expect(store.getState().appFeatures.toggledFeatures).toHaveLength(1);
  expect(await isOn).toBe(false);
});

test('the loader stays until the last work is done, and a logout takes it away', async () => {
  const ends: (() => void)[] = [];
  const work = behindLoader(() => new Promise<void>(resolve => ends.push(resolve)));
  const isShown = () => store.getState().global.isFetching;
  const works = [store.dispatch(work), store.dispatch(work)];
  ends[0]?.();
  await works[0];
  expect(isShown()).toBe(true);

  store.dispatch(logout());
  expect(isShown()).toBe(false);
  const next = store.dispatch(work);
  // This work began before the logout, so its end must not take away the loader that the newer
  // work has put up.
  ends[1]?.();
  await works[1];
  expect(isShown()).toBe(true);
  ends[2]?.();
  await next;
  expect(isShown()).toBe(false);
});
