import type { BankApi } from '../../networkRequests/BankApi';
import { openApi } from '../../networkRequests/openApi';
import { isChallenge, isDenial, isEmptyError } from '../../shared/errors';
import type { RequestGroup } from '../action';
import { actionTypes } from '../actionTypes';
import type { AppState } from '../rootReducer';
import type { StoreTools, Thunk } from '../thunk';
import { answerChallenge, handleRsaExceptions } from './auth/challenge';
import { type Place, watchPlace } from './watchPlace';

/**
 * How a request ended. Denied and cancelled ones have already been told to the customer, or their
 * session is over.
 */
export type Outcome<Data> = { readonly ok: true; readonly data: Data } | Failure;

type Failure = {
  readonly ok: false;
  readonly reason: 'failed' | 'denied' | 'cancelled';
  readonly error: unknown;
};

type Options<Arguments extends readonly unknown[], Answer, Data> = {
  /** Shows the full-screen loader while the request runs. */
  readonly loader?: true;
  /** Makes the call without the session's token. */
  readonly withoutSession?: true;
  /** The bank may ask for a token code first; the same call then goes out again with it. */
  readonly sensitive?: true;
  /** Which failures raise the general server error: those that say nothing, or every one. */
  readonly serverError?: 'empty' | 'every';
  /**
   * Where the answer goes, if that place holds one matter at a time. REQUEST then carries the
   * matter's key, the first argument, and an answer that isn't the latest asked for is dropped.
   */
  readonly place?: Place;
  /** What SUCCESS carries, where it isn't the bank's answer itself. */
  readonly select?: (
    answer: Answer,
    tools: StoreTools,
    ...values: Arguments
  ) => Data | Promise<Data>;
};

/**
 * Writes an asynchronous action: REQUEST, the call, then SUCCESS or FAILURE, and the loader off in
 * every case. The action answers with the outcome and never rejects. What comes after a logout is
 * dropped, so that it never meets the next customer.
 */
export function request<Arguments extends readonly unknown[], Answer, Data = Answer>(
  group: RequestGroup,
  call: (api: BankApi, ...values: Arguments) => Promise<Answer>,
  options: Options<Arguments, Answer, Data> = {},
) {
  return (...values: Arguments): Thunk<Promise<Outcome<Data>>> =>
    async (dispatch, getState) => {
      const tools = { dispatch, getState };
      const isOver = watchSession(getState);
      const showLoader = (payload: boolean) => {
        if (options.loader && !isOver())
          dispatch({ type: actionTypes.TOGGLE_IS_FETCHING, payload });
      };
      const send = async (sendingTools: StoreTools) => {
        showLoader(true);
        try {
          const api = await openApi(sendingTools, { withSession: !options.withoutSession });
          return await call(api, ...values);
        } finally {
          showLoader(false);
        }
      };

      dispatch({ type: group.REQUEST, payload: options.place && values[0] });
      const isOutdated = options.place && watchPlace(options.place, getState);
      const isUnwanted = () => isOver() || isOutdated?.() === true;
      try {
        const answer = await (options.sensitive ? answeringChallenges(send, tools) : send(tools));
        // An answer from before a logout must not be judged by today's customer.
        const data =
          options.select && !isUnwanted()
            ? await options.select(answer, tools, ...values)
            : (answer as unknown as Data);
        if (isUnwanted()) return { ok: false, reason: 'cancelled', error: undefined };
        dispatch({ type: group.SUCCESS, payload: data });
        return { ok: true, data };
      } catch (thrown) {
        if (isUnwanted()) return { ok: false, reason: 'cancelled', error: thrown };
        const failure = readFailure(thrown, options.sensitive === true);
        const { reason, error } = failure;
        if (reason === 'denied') dispatch(handleRsaExceptions(error));
        dispatch({ type: group.FAILURE, payload: error });
        const isUntold = options.serverError === 'every' || isEmptyError(error);
        if (reason === 'failed' && options.serverError && isUntold) {
          dispatch({ type: actionTypes.SERVER_ERROR });
        }
        return failure;
      }
    };
}

/** Says whether the customer was logged out since: every logout draws a new trace id. */
export function watchSession(getState: () => AppState): () => boolean {
  const { traceId } = getState().traceId;
  return () => getState().traceId.traceId !== traceId;
}

/** The customer gave no token code. */
class ChallengeCancelled extends Error {
  constructor(readonly challenge: unknown) {
    super('The customer gave no token code');
  }
}

/**
 * Repeats exactly the same call for as long as the customer answers the bank's challenges. A code
 * goes out only with the tools that `send` is handed then, so no other request can use it up.
 */
export async function answeringChallenges<Answer>(
  send: (tools: StoreTools) => Promise<Answer>,
  { dispatch, getState }: StoreTools,
): Promise<Answer> {
  let tools: StoreTools = { dispatch, getState };
  for (;;) {
    try {
      return await send(tools);
    } catch (error) {
      if (!isChallenge(error)) throw error;
      const rsa = await dispatch(answerChallenge(error));
      if (!rsa) throw new ChallengeCancelled(error);
      tools = { dispatch, getState: () => ({ ...getState(), rsa }) };
    }
  }
}

/** What was thrown by a call; a sensitive one may have been denied, or cancelled by the customer. */
export function readFailure(thrown: unknown, isSensitive = true): Failure {
  if (thrown instanceof ChallengeCancelled) {
    return { ok: false, reason: 'cancelled', error: thrown.challenge };
  }
  const reason = isSensitive && isDenial(thrown) ? 'denied' : 'failed';
  return { ok: false, reason, error: thrown };
}
