import type { AppState } from '../rootReducer';

/** A place in the state that holds one matter at a time; it tells the key of that matter. */
export type Place = (state: AppState) => string | null;

const latestAsked = new WeakMap<Place, object>();

/** Says whether the place has moved on since: to another matter, or to a later answer on this one. */
export function watchPlace(place: Place, getState: () => AppState): () => boolean {
  const asked = {};
  const key = place(getState());
  latestAsked.set(place, asked);
  return () => latestAsked.get(place) !== asked || place(getState()) !== key;
}
