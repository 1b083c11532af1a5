import type { AppState } from '../rootReducer';

/** Says whether the customer was logged out since: every logout draws a new trace id. */
export function watchSession(getState: () => AppState): () => boolean {
  const { traceId } = getState().traceId;
  return () => getState().traceId.traceId !== traceId;
}
