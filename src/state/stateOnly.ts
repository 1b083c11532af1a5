/** For actions that change nothing but what a slice's `state` says. */
export const stateOnly = (...types: readonly string[]) =>
  Object.fromEntries(types.map(type => [type, () => ({})]));
