// The development store's search for mutations takes a third of the time, and the other walks have it.
jest.mock('@/state/store', () => ({
  createAppStore: () =>
    require('@reduxjs/toolkit').configureStore({
      reducer: require('@/state/rootReducer').rootReducer,
      middleware: (getDefault: (checks: object) => unknown) =>
        getDefault({ serializableCheck: false, immutableCheck: false }),
    }),
}));
