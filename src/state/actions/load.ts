import type { BankApi } from '@/networkRequests/BankApi';
import type { RequestGroup } from '../action';
import type { AppState } from '../rootReducer';
import type { Thunk } from '../thunk';
import { serverError } from './global/global';
import { behindLoader } from './global/loader';
import { type Options, type Outcome, request } from './request';
import { watchSession } from './watchSession';

type Answering<Answer> = Thunk<Promise<Outcome<Answer>>>;
type Manner = {
  /** For a press: the loader covers the app while it waits, and a failure is told. */
  readonly loader?: boolean;
};

export type Load<Answer> = (() => Answering<Answer>) & {
  /** Where the customer hasn't asked: if it fails, the answer that is known stays good. */
  readonly renew: () => Answering<Answer>;
  readonly known: (manner: Manner) => Answering<Answer>;
};

type Question<Answer> = {
  readonly outcome: Promise<Outcome<Answer>>;
  readonly isLoggedOut: () => boolean;
  readonly getState: () => AppState;
  phase: 'asked' | 'answered' | 'failed';
};

/**
 * Writes a `request` for what the store keeps one of: a list, or a fact. Only the answer to the latest
 * question is kept, and goes to whoever asked before as well, so that no old list undoes a change.
 */
export function load<Answer>(
  group: RequestGroup,
  call: (api: BankApi) => Promise<Answer>,
  options: Options<Answer> = {},
): Load<Answer> {
  const ask = request(group, call, { place: () => null, ...options });
  let latest: Question<Answer> | undefined;
  /** What is known, and stays good where only renewals of it have failed since. */
  let good: Question<Answer> | undefined;

  const asking = (isRenewal: boolean) => (): Answering<Answer> => (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    if (!isRenewal) good = undefined;
    const outcome = dispatch(ask()).then(own => {
      if (isLoggedOut()) return own;
      if (latest && latest !== question) return latest.outcome;
      question.phase = own.ok ? 'answered' : 'failed';
      if (own.ok) good = question;
      // Without an error: this takes back the one that the request has just put into the store.
      else if (good?.isLoggedOut() === false) dispatch({ type: group.FAILURE });
      return own;
    });
    const question: Question<Answer> = { outcome, isLoggedOut, getState, phase: 'asked' };
    latest = question;
    return outcome;
  };
  const get = asking(false);

  const known =
    ({ loader }: Manner): Answering<Answer> =>
    (dispatch, getState) => {
      const isOver = !latest || latest.isLoggedOut() || latest.getState !== getState;
      const question = isOver || latest?.phase === 'failed' ? undefined : latest;
      if (question?.phase === 'answered') return question.outcome;
      const wait = () => question?.outcome ?? dispatch(get());
      if (!loader) return wait();
      return dispatch(telling(() => behindLoader(wait))());
    };

  return Object.assign(get, { renew: asking(true), known });
}

/** The same load for those who asked for it: they are told where it fails. */
export const telling =
  <Answer>(get: () => Answering<Answer>) =>
  (): Answering<Answer> =>
  async dispatch => {
    const outcome = await dispatch(get());
    if (!outcome.ok && outcome.reason === 'failed') dispatch(serverError());
    return outcome;
  };

/**
 * For a decision that needs an answer: the one that has come, else that on its way, else a new one. A list
 * that is empty and one that isn't known look alike in the store; only this outcome tells them apart.
 */
export const known = <Answer>(get: Load<Answer>, manner: Manner = {}) => get.known(manner);
