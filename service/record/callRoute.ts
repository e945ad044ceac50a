/*
 * Runs a route's handler directly, without sending an HTTP request, and returns its result with
 * the route's domain. The router finds the route by method and path, and the list of discovered
 * routes supplies the domain. Each call builds a new service around the context's database,
 * controls and mail function.
 */
import type { ServiceContext } from '../context.ts';
import { discover } from '../discover.ts';
import { Received } from '../received.ts';
import { buildRouter } from '../router.ts';
import type { RestRequest, Route, Service } from '../service.ts';

export const router = buildRouter();

export const routes = discover<Route[]>('routes').flatMap(({ domain, value }) =>
  value.map((route) => ({ domain, route })),
);

export interface Call {
  method: string;
  /** The path and the query, such as `/sso/sign-in?request=1`. */
  address: string;
  headers?: Record<string, string>;
  fields?: Record<string, unknown>;
}

/** Calls a route as the user of the context. Returns null if there is no such route. */
export async function callRoute(
  context: ServiceContext,
  { method, address, headers = {}, fields = {} }: Call,
) {
  const { db, controls, address: origin, sendMail } = context;
  // A relative address is resolved against the origin, while an absolute one keeps its own host,
  // which becomes the `host` header.
  const { pathname, searchParams, host } = new URL(address, origin);
  const match = router(method, decodeURIComponent(pathname));
  // A path that exists only for another method also gives null.
  if (!match || match === 'wrong-method') return null;
  const service: Service = {
    db,
    controls,
    sendMail,
    address: origin,
    origins: [origin],
    requests: new Received(1),
    events: new Received(1),
    mail: new Received(1),
  };
  const request: RestRequest = {
    service,
    method,
    path: pathname,
    params: match.params,
    query: searchParams,
    headers: { host, ...headers },
    origin,
    body: Buffer.alloc(0),
    fields,
    identity: { userId: context.userId, sessionId: null, isRefused: false },
    caller: { users: [], device: null },
  };
  // Compares by identity, so the router must return the same route objects that `routes` holds.
  const { domain } = routes.find(({ route }) => route === match.route)!;
  // The handler's result comes last, so its own status, such as 302, replaces the default 200.
  return { domain, status: 200, ...(await match.route.handler(request)) };
}
