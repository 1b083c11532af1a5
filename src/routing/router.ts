import type { Stack } from '@/platform/display/ViewStack';
import { channel } from '@/shared/events/channel';
import type { SceneName } from './sceneNames';
import type { SceneParams } from './sceneParams';

/** A scene that needs parameters cannot be opened without them. */
type ParamsOf<Name extends SceneName> = Name extends keyof SceneParams
  ? undefined extends SceneParams[Name]
    ? [params?: SceneParams[Name]]
    : [params: SceneParams[Name]]
  : [];

let stack: Stack | undefined;

function routeNames(): readonly string[] {
  return stack?.routes().map(route => route.name) ?? [];
}

/** Pops never remove the first scene. */
function pop(count: number) {
  const removable = Math.min(count, routeNames().length - 1);
  if (removable > 0) stack?.pop(removable);
}

/** Moves between scenes from anywhere. Without a mounted stack every move does nothing. */
export const router = {
  attach(attached: Stack): () => void {
    stack = attached;
    return () => {
      if (stack === attached) stack = undefined;
    };
  },
  /** Sent by the stack whenever it has moved, by the router or by a swipe. */
  moves: channel<void>(),

  push<Name extends SceneName>(name: Name, ...[params]: ParamsOf<Name>) {
    stack?.push(name, params);
  },
  replace<Name extends SceneName>(name: Name, ...[params]: ParamsOf<Name>) {
    stack?.replace(name, params);
  },
  reset<Name extends SceneName>(name: Name, ...[params]: ParamsOf<Name>) {
    stack?.reset(name, params);
  },
  pop() {
    pop(1);
  },
  /** Goes back from this scene, unless the customer has left it meanwhile. */
  leave(name: SceneName) {
    if (routeNames().at(-1) === name) pop(1);
  },
  popToTop() {
    pop(routeNames().length - 1);
  },
  /** Removes `count` scenes from the top. */
  popToIndex(count: number) {
    pop(count);
  },
  /** Goes back to the lowest scene of one of these names; a name that isn't there changes nothing. */
  popTo(...names: [SceneName, SceneName?]) {
    const wanted: readonly (string | undefined)[] = names;
    const routes = routeNames();
    const found = routes.findIndex(route => wanted.includes(route));
    if (found >= 0) pop(routes.length - 1 - found);
  },
  getCurrentRoute(): string | undefined {
    return routeNames().at(-1);
  },
  /** Differs each time that a scene is opened. */
  getCurrentKey() {
    const route = stack?.routes().at(-1);
    return route?.key ?? route?.name;
  },
  getPreviousRoute(depth = 1): string | undefined {
    return routeNames().at(-1 - depth);
  },
  has(name: SceneName): boolean {
    return routeNames().includes(name);
  },
};
