import type { BankApi } from '@/networkRequests/BankApi';
import type { AnsweredChallenge } from '@/networkRequests/Caller';
import { isChallenge, isDenial, isEmptyError } from '@/shared/errors';
import type { RequestGroup } from '../action';
import type { StoreTools, Thunk } from '../thunk';
import { handleRsaExceptions } from './challenge/challenge';
import { serverError } from './global/global';
import { behindLoader } from './global/loader';
import { openApi } from './openApi';
import { type Place, watchPlace } from './watchPlace';
import { watchSession } from './watchSession';

/**
 * How a request ended. Nobody need be told of `denied` and `cancelled`: the customer knows, or is
 * logged out. What `failed` without an answer from the bank may have been carried out all the same.
 */
export type Outcome<Answer> = { readonly ok: true; readonly data: Answer } | Failure;

export type Failure = {
  readonly ok: false;
  readonly reason: 'failed' | 'denied' | 'cancelled';
  readonly error: unknown;
};

type Manner = {
  /** Shows the full-screen loader while the bank is at work. */
  readonly loader?: boolean;
  /** The bank may want a token code first: the same call then goes out again with it. */
  readonly sensitive?: boolean;
};

export type Options<Answer> = Manner & {
  /** Which failures raise the general server error: those without an answer, or every one. */
  readonly serverError?: 'empty' | 'every';
  /** Looks at the answer before it is kept. */
  readonly check?: (answer: Answer, tools: StoreTools) => void;
  /**
   * For state that shows one thing at a time: REQUEST carries the first argument, which says what, and
   * an answer is dropped once the state has moved on.
   */
  readonly place?: Place;
};

/**
 * Writes an asynchronous action: REQUEST, the call, then SUCCESS or FAILURE. It returns the
 * outcome and never rejects. What comes after a logout is dropped.
 */
export function request<Arguments extends readonly unknown[], Answer>(
  group: RequestGroup,
  call: (api: BankApi, ...values: Arguments) => Promise<Answer>,
  options: Options<Answer> = {},
) {
  return (...values: Arguments): Thunk<Promise<Outcome<Answer>>> =>
    async (dispatch, getState) => {
      dispatch({ type: group.REQUEST, payload: options.place && values[0] });
      const isLoggedOut = watchSession(getState);
      const hasMovedOn = options.place && watchPlace(options.place, getState);
      const isUnwanted = () => isLoggedOut() || hasMovedOn?.() === true;

      const outcome = await dispatch(
        askBank(async api => {
          const data = await call(api, ...values);
          if (!isUnwanted()) options.check?.(data, { dispatch, getState });
          // The check may have logged the customer out.
          if (!isUnwanted()) dispatch({ type: group.SUCCESS, payload: data });
          return data;
        }, options),
      );
      if (isUnwanted()) return cancelled;
      if (outcome.ok) return outcome;

      const { reason, error } = outcome;
      dispatch({ type: group.FAILURE, payload: error });
      const isServerError =
        options.serverError === 'every' || (options.serverError === 'empty' && isEmptyError(error));
      if (isServerError && reason === 'failed') dispatch(serverError());
      return outcome;
    };
}

/**
 * Asks the bank, for actions that `request` can't write. A call goes out again only with a code that
 * the customer gave for it. Returns the outcome and never rejects.
 */
export const askBank =
  <Answer>(
    call: (api: BankApi) => Promise<Answer>,
    { loader, sensitive }: Manner = {},
  ): Thunk<Promise<Outcome<Answer>>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const send = (challenge?: AnsweredChallenge) => {
      const ask = async () => call(await openApi(getState, challenge));
      return dispatch(loader ? behindLoader(ask) : ask);
    };

    // Only this call sees the code, so no other one can use it up.
    let challenge: AnsweredChallenge | undefined;
    for (;;) {
      try {
        const data = await send(challenge);
        return isLoggedOut() ? cancelled : { ok: true, data };
      } catch (error) {
        if (isLoggedOut()) return cancelled;
        const isRefusal = isChallenge(error) || isDenial(error);
        if (!sensitive || !isRefusal) return { ok: false, reason: 'failed', error };

        challenge = await dispatch(handleRsaExceptions(error));
        if (!challenge) {
          return { ok: false, reason: isDenial(error) ? 'denied' : 'cancelled', error };
        }
      }
    }
  };

/** The outcome of what a logout has overtaken. */
export const cancelled = { ok: false, reason: 'cancelled', error: undefined } as const;
