/** A stream of typed events. It keeps nothing: what is sent while nobody listens is lost. */
export function channel<Event>() {
  const listeners = new Set<(event: Event) => void>();
  return {
    hasListeners: () => listeners.size > 0,
    send(event: Event) {
      for (const listener of [...listeners]) listener(event);
    },
    listen(listener: (event: Event) => void): () => void {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
