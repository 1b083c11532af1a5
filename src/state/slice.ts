import type { Action, RequestGroup } from './action';

type Patch<State> = Partial<State>;

/** What an action changes: a function of its payload, the state before it, and the action's props. */
type Case<State> = (payload: never, state: State, props: never) => Patch<State>;

type Cases<State> = Readonly<Record<string, Case<State>>>;

type SliceReducer<State> = (state: State | undefined, action: Action) => State;

/**
 * A slice is its defaults and what each action changes. `state` takes the action's type unless the
 * patch says otherwise, and a patch that changes nothing keeps the same object.
 */
export function slice<State extends object>(
  defaults: State,
  cases: Cases<NoInfer<State>>,
): SliceReducer<State> {
  return (state = defaults, action) => {
    const change = Object.hasOwn(cases, action.type) ? cases[action.type] : undefined;
    if (!change) return state;

    const stamp = 'state' in defaults ? { state: action.type } : {};
    const patch = { ...stamp, ...change(action.payload as never, state, action.props as never) };
    const isEqual = Object.entries(patch).every(([field, value]) =>
      Object.is(state[field as keyof State], value),
    );
    return isEqual ? state : { ...state, ...patch };
  };
}

/** The common course of a request: busy while it runs, then its data or its error. */
export function requestCases<Data, Changes extends object>(
  group: RequestGroup,
  onSuccess: (data: Data) => Changes,
) {
  return {
    [group.REQUEST]: () => ({ isFetching: true, error: null }),
    [group.SUCCESS]: (data: Data) => ({ isFetching: false, error: null, ...onSuccess(data) }),
    [group.FAILURE]: (error: unknown) => ({ isFetching: false, error: error ?? null }),
  };
}

/** For slices whose error is shown as it stands: only what an action has put into words is kept. */
export const errorText = (error: unknown) => (typeof error === 'string' ? error : null);

/** For actions that change nothing but what a slice's `state` says. */
export const stateOnly = (...types: readonly string[]) =>
  Object.fromEntries(types.map(type => [type, () => ({})]));
