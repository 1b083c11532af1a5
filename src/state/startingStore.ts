import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Reducer,
} from 'redux';
import { type ThunkMiddleware, thunk } from 'redux-thunk';
import type { Action } from './action';
import type { AppState } from './rootReducer';
import { saveUsername } from './slices/auth/saveUsername';
import { globalFlags } from './slices/global/globalFlags';
import { notifications } from './slices/notifications/notifications';

/** What the login is drawn from. Its screen reads no other state, which may not be there yet. */
const startingReducer = combineReducers({ global: globalFlags, saveUsername, notifications });

export type StartingState = ReturnType<typeof startingReducer>;

/** Made once, by the app's entry. The rest of the state joins it with the rest of the app. */
export const createStartingStore = () =>
  createStoreWith(startingReducer as unknown as Reducer<AppState, Action>);

const asynchronousActions: ThunkMiddleware<AppState, Action> = thunk;

export const createStoreWith = (reducer: Reducer<AppState, Action>) =>
  createStore(reducer, applyMiddleware(asynchronousActions));
