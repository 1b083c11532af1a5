import { configureStore } from '@reduxjs/toolkit';
import { rootReducer } from './rootReducer';

/** Made once, by the app's entry: whatever else needs the store is handed it. */
export const createAppStore = () =>
  configureStore({
    reducer: rootReducer,
    devTools: __DEV__,
    // Every reducer makes new records, and walking the whole state after each action is slow.
    middleware: getDefaultMiddleware =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
  });
