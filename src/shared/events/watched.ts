import { channel } from './channel';

/** A value outside the store, as `useSyncExternalStore` wants it. */
export function watched<Value>(first: Value) {
  let value = first;
  const changes = channel<void>();
  return {
    read: () => value,
    listen: changes.listen,
    change(next: Value) {
      value = next;
      changes.send();
    },
  };
}
