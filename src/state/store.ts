import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { type ThunkMiddleware, thunk } from 'redux-thunk';
import type { Action } from './action';
import { type AppState, rootReducer } from './rootReducer';

const asynchronousActions: ThunkMiddleware<AppState, Action> = thunk;

/** Made once, by the app's entry: whatever else needs the store is handed it. */
export const createAppStore = () => createStore(rootReducer, applyMiddleware(asynchronousActions));
