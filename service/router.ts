/*
 * Gathers the routes that discovery finds into one table and matches the method and path of a
 * request against it. `buildRouter` does this work once; the function it returns only searches the
 * finished table.
 */
import { discover } from './discover.ts';
import type { Route } from './service.ts';

export interface RouteMatch {
  route: Route;
  params: Record<string, string>;
}

export type Router = (method: string, path: string) => RouteMatch | 'wrong-method' | null;

export function buildRouter(): Router {
  const owners = new Map<string, string>();
  const table = discover<Route[]>('routes').flatMap(({ file, value: routes }) =>
    routes.map((route) => {
      const name = `${route.method} ${route.path}`;
      const owner = owners.get(name);
      if (owner) throw new Error(`${file}: ${name} is already in ${owner}`);
      owners.set(name, file);
      // Dots are escaped first, so that the `.*` put in for a final `*` stays a wildcard. `/a/:id`
      // becomes `^/a/([^/]+)/?$` with the group named `id`, so `/a/7/` gives `{ id: '7' }`.
      const pattern = route.path
        .replace(/[.]/g, '\\.')
        .replace(/:(\w+)/g, '(?<$1>[^/]+)')
        .replace(/\*$/, '.*');
      return { route, pattern: new RegExp(`^${pattern}/?$`) };
    }),
  );
  return (method, path) => {
    const onPath = table.filter(({ pattern }) => pattern.test(path));
    const found = onPath.find(({ route }) => route.method === method);
    if (!found) return onPath.length > 0 ? 'wrong-method' : null;
    return { route: found.route, params: { ...found.pattern.exec(path)?.groups } };
  };
}
