import { type NetworkLogEntry, networkLogSubject } from '@/networkRequests/networkLog';
import { watched } from '@/shared/events/watched';

type Entries = Readonly<Record<number, NetworkLogEntry>>;

const entries = watched<Entries>({});

/** The requests of this run, each with everything known of it. */
export const requestLog = {
  /** Keeps what is sent from now on, until the answer is called. */
  follow: () =>
    networkLogSubject.listen(step => {
      const before = entries.read();
      entries.change({ ...before, [step.requestId]: { ...before[step.requestId], ...step } });
    }),

  read: entries.read,
  listen: entries.listen,

  clearCompleted() {
    const pending = Object.entries(entries.read()).filter(
      ([, entry]) => stateOf(entry) === 'loading',
    );
    entries.change(Object.fromEntries(pending));
  },
};

export type RequestState = 'loading' | 'success' | 'error' | 'timeout';

export function stateOf({ timeout, response }: NetworkLogEntry): RequestState {
  if (timeout) return 'timeout';
  if (!response) return 'loading';
  return response.statusCode < 300 ? 'success' : 'error';
}
