import type { Action } from './action';
import type { AppState } from './rootReducer';

/** An asynchronous action: dispatching it returns its result. */
export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => AppState) => Result;

export type AppDispatch = {
  <Result>(action: Thunk<Result>): Result;
  (action: Action): Action;
};

/** The store as it is handed to steps that are no actions themselves. */
export type StoreTools = { readonly dispatch: AppDispatch; readonly getState: () => AppState };
