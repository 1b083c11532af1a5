import { useEffect } from 'react';
import { Linking } from 'react-native';

/** A path, a path with parameters ("/pay/:id"), or a regular expression for one. */
type Expression = string | RegExp;

/** Parameters stand beside the rest by their names. */
type Match = {
  readonly path: string;
  readonly match?: RegExpExecArray;
  readonly [parameter: string]: string | RegExpExecArray | undefined;
};

/** What a route is told of the link. */
export type DeepLink = Match & { readonly scheme: string };

type Route = { readonly expression: Expression; readonly callback: (link: DeepLink) => void };

const schemes: string[] = [];
const routes: Route[] = [];

/** Calls every route that a link of the app's own scheme matches. The app has no route yet. */
export const deepLinkMatcher = {
  schemes: schemes as readonly string[],
  routes: routes as readonly Route[],

  addScheme(scheme: string) {
    schemes.push(scheme);
  },
  addRoute(expression: Expression, callback: Route['callback']) {
    routes.push({ expression, callback });
  },
  removeRoute(expression: Expression) {
    const place = routes.findIndex(route => route.expression === expression);
    if (place >= 0) routes.splice(place, 1);
  },
  resetSchemes() {
    schemes.length = 0;
  },
  resetRoutes() {
    routes.length = 0;
  },

  /** Says whether any route matched. */
  evaluateUrl(url: string): boolean {
    let hasMatched = false;
    for (const scheme of schemes) {
      if (!url.startsWith(scheme)) continue;
      const path = url.slice(scheme.length - 1);
      for (const { expression, callback } of [...routes]) {
        const found = evaluateExpression(expression, path);
        if (!found) continue;
        hasMatched = true;
        callback({ ...found, scheme });
      }
    }
    return hasMatched;
  },
};

function evaluateExpression(expression: Expression, path: string): Match | undefined {
  if (expression instanceof RegExp) {
    // A copy, because an expression with the flag "g" goes on from its last match.
    const match = new RegExp(expression).exec(path);
    return match ? { path, match } : undefined;
  }
  if (expression === path) return { path };

  const parameters = expression.match(/:[^/]+/g);
  return parameters ? readParameters(parameters, expression, path) : undefined;
}

function readParameters(
  parameters: readonly string[],
  expression: string,
  path: string,
): Match | undefined {
  const pattern = parameters.reduce(
    (text, parameter) => text.replace(parameter, '(.*)'),
    expression,
  );
  const [matched, ...values] = new RegExp(pattern).exec(path) ?? [];
  if (matched === undefined || values[0]?.includes('/')) return undefined;

  const named = parameters.map((parameter, place) => [parameter.slice(1), values[place]]);
  // Of two parameters with one name the first holds.
  return { ...Object.fromEntries(named.reverse()), path: matched };
}

const handleOpenURL = ({ url }: { readonly url: string }) => deepLinkMatcher.evaluateUrl(url);

async function openInitialLink() {
  const url = await Linking.getInitialURL().catch(() => null);
  if (url) handleOpenURL({ url });
}

/** Hands on the link that opened the app, and those that arrive while it runs. */
export function useDeepLinks() {
  useEffect(() => {
    // Android may draw the app anew before it takes the old drawing down.
    deepLinkMatcher.resetSchemes();
    deepLinkMatcher.addScheme('jzav://');
    void openInitialLink();
    const subscription = Linking.addEventListener('url', handleOpenURL);
    return () => subscription.remove();
  }, []);
}
