import { combineReducers } from '@reduxjs/toolkit';
import type { Action } from './action';
import { beneficiaries } from './slices/beneficiaries';

const slices = combineReducers({ beneficiaries });

export type AppState = ReturnType<typeof slices>;

export function rootReducer(state: AppState | undefined, action: Action): AppState {
  return slices(state, action);
}
