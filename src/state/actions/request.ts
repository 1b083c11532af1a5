import type { BankApi } from '../../networkRequests/BankApi';
import { openApi } from '../../networkRequests/openApi';
import { isChallenge, isDenial, isEmptyError } from '../../shared/errors';
import type { RequestGroup } from '../action';
import { actionTypes } from '../actionTypes';
import type { AppState } from '../rootReducer';
import type { AppDispatch, Thunk } from '../thunk';
import { handleRsaExceptions } from './auth/challenge';

/** How a request ended. Denied and cancelled ones have already been told to the customer. */
export type Outcome<Data> =
  | { readonly ok: true; readonly data: Data }
  | {
      readonly ok: false;
      readonly reason: 'failed' | 'denied' | 'cancelled';
      readonly error: unknown;
    };

type Tools = { readonly dispatch: AppDispatch; readonly getState: () => AppState };

type Options<Arguments extends readonly unknown[], Answer, Data> = {
  /** Shows the full-screen loader while the request runs. */
  readonly loader?: true;
  /** Makes the call without the session's token. */
  readonly withoutSession?: true;
  /** The bank may ask for a token code first; the same call then goes out again with it. */
  readonly sensitive?: true;
  /** Which failures raise the general server error: those that say nothing, or every one. */
  readonly serverError?: 'empty' | 'every';
  /** What SUCCESS carries, where it isn't the bank's answer itself. */
  readonly select?: (answer: Answer, tools: Tools, ...values: Arguments) => Data | Promise<Data>;
};

/**
 * Writes an asynchronous action: REQUEST, the call, then SUCCESS or FAILURE, and the loader off in
 * every case. The action answers with the outcome and never rejects.
 */
export function request<Arguments extends readonly unknown[], Answer, Data = Answer>(
  group: RequestGroup,
  call: (api: BankApi, ...values: Arguments) => Promise<Answer>,
  options: Options<Arguments, Answer, Data> = {},
) {
  return (...values: Arguments): Thunk<Promise<Outcome<Data>>> =>
    async (dispatch, getState) => {
      const tools = { dispatch, getState };
      const showLoader = (payload: boolean) => {
        if (options.loader) dispatch({ type: actionTypes.TOGGLE_IS_FETCHING, payload });
      };
      const send = async () => {
        showLoader(true);
        try {
          const api = await openApi(tools, { withSession: !options.withoutSession });
          return await call(api, ...values);
        } finally {
          showLoader(false);
        }
      };

      dispatch({ type: group.REQUEST });
      try {
        const answer = await (options.sensitive ? answeringChallenges(send, dispatch) : send());
        const data = options.select
          ? await options.select(answer, tools, ...values)
          : (answer as unknown as Data);
        dispatch({ type: group.SUCCESS, payload: data });
        return { ok: true, data };
      } catch (thrown) {
        const { reason, error } = failure(thrown, options.sensitive === true);
        if (reason === 'denied') dispatch(handleRsaExceptions(error));
        dispatch({ type: group.FAILURE, payload: error });
        const isUntold = options.serverError === 'every' || isEmptyError(error);
        if (reason === 'failed' && options.serverError && isUntold) {
          dispatch({ type: actionTypes.SERVER_ERROR });
        }
        return { ok: false, reason, error };
      }
    };
}

class ChallengeCancelled extends Error {
  constructor(readonly challenge: unknown) {
    super('The customer gave no token code');
  }
}

/** Repeats exactly the same call for as long as the customer answers the bank's challenges. */
export async function answeringChallenges<Answer>(
  send: () => Promise<Answer>,
  dispatch: AppDispatch,
): Promise<Answer> {
  for (;;) {
    try {
      return await send();
    } catch (error) {
      if (!isChallenge(error)) throw error;
      const isAnswered = await new Promise<boolean>(resolve =>
        dispatch(
          handleRsaExceptions(error, {
            onSubmit: () => resolve(true),
            onCancel: () => resolve(false),
          }),
        ),
      );
      if (!isAnswered) throw new ChallengeCancelled(error);
    }
  }
}

function failure(thrown: unknown, isSensitive: boolean) {
  if (thrown instanceof ChallengeCancelled) {
    return { reason: 'cancelled', error: thrown.challenge } as const;
  }
  const reason = isSensitive && isDenial(thrown) ? 'denied' : 'failed';
  return { reason, error: thrown } as const;
}
