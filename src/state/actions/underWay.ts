import type { AppState } from '../rootReducer';
import type { Thunk } from '../thunk';

/**
 * Notes whose work of one kind is under way. Android may draw the app anew meanwhile: the new drawing has
 * a store of its own, and waits for nothing that the old one has begun.
 */
export function underWay<Result>() {
  const works = new WeakMap<() => AppState, Promise<Result>>();
  return {
    find: (getState: () => AppState) => works.get(getState),

    run:
      (work: Thunk<Promise<Result>>): Thunk<Promise<Result>> =>
      (dispatch, getState) => {
        const result = dispatch(work).finally(() => works.delete(getState));
        works.set(getState, result);
        return result;
      },
  };
}
