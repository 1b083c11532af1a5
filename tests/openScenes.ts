/*
 * Attaches to the router a list of names in place of a navigator, last one on top; `names` reads
 * it afresh, as `reset` replaces the array.
 */
import { router } from '@/routing/router';

/** Scenes without screens, for whatever moves between them. */
export function openScenes(...names: readonly string[]) {
  let open = [...names];
  const detach = router.attach({
    routes: () => open.map(name => ({ name })),
    push: name => open.push(name),
    replace: name => open.splice(-1, 1, name),
    pop: count => open.splice(-count, count),
    reset: name => {
      open = [name];
    },
  });
  return { names: () => open, detach };
}
