import { configureStore } from '@reduxjs/toolkit';
import { rootReducer } from './rootReducer';

export const createAppStore = () =>
  configureStore({
    reducer: rootReducer,
    middleware: getDefault =>
      getDefault({
        // Slices keep the errors that requests end with.
        serializableCheck: false,
        // The check stays; only its complaint about a slow machine goes.
        immutableCheck: { warnAfter: Number.POSITIVE_INFINITY },
      }),
    // Browser extensions have no business with a customer's state.
    devTools: __DEV__,
  });

export type AppStore = ReturnType<typeof createAppStore>;
