import { type NetworkLogEntry, networkLogSubject } from '../../networkRequests/networkLog';

type Entries = Readonly<Record<number, NetworkLogEntry>>;

let entries: Entries = {};
const listeners = new Set<() => void>();

function change(next: Entries) {
  entries = next;
  for (const listener of listeners) listener();
}

/** The requests of this run, each with everything known of it. */
export const requestLog = {
  /** Keeps what is sent from now on, until the answer is called. */
  follow: () =>
    networkLogSubject.listen(step => {
      change({ ...entries, [step.requestId]: { ...entries[step.requestId], ...step } });
    }),

  read: () => entries,

  listen(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },

  clearCompleted() {
    const pending = Object.entries(entries).filter(([, entry]) => stateOf(entry) === 'loading');
    change(Object.fromEntries(pending));
  },
};

export type RequestState = 'loading' | 'success' | 'error' | 'timeout';

export function stateOf({ timeout, response }: NetworkLogEntry): RequestState {
  if (timeout) return 'timeout';
  if (!response) return 'loading';
  return response.statusCode < 300 ? 'success' : 'error';
}
