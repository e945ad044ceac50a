import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';
import { EMULATOR_NAME, isOneOf, LOCAL_NAMES } from './ownNames.ts';

export const MAINTENANCE_HEADER = 'x-carvolin-maintenance';

const isLoopback = (address = '') => /^(::ffff:)?127\.|^::1$/.test(address);

function isOwnOrigin(names: string[], { origin = '', host }: IncomingHttpHeaders): boolean {
  const name = /^http:\/\/(.*)$/.exec(origin)?.[1];
  // Accepts the origin `10.0.2.2` only if the request was sent to this address, too. Inside the
  // Android emulator, the address means this machine. Elsewhere, it may belong to another machine.
  if (isOneOf([EMULATOR_NAME], name) && !isOneOf([EMULATOR_NAME], host)) return false;
  return isOneOf(names, name);
}

/**
 * Whether a page of another site sends a request that may change data (CSRF). The service's own
 * pages and the Android app send no real origin. For such requests, only the header
 * `Sec-Fetch-Site` reveals another site.
 */
export function isForeignPost(names: string[], { method = '', headers }: IncomingMessage): boolean {
  if (['GET', 'HEAD', 'OPTIONS'].includes(method)) return false;
  const { origin = 'null' } = headers;
  return origin === 'null'
    ? headers['sec-fetch-site'] === 'cross-site'
    : !isOwnOrigin(names, headers);
}

/**
 * Returns headers that let the app call the service from another port of this machine.
 * `npm run dev` serves the app on a port of its own.
 */
export function crossOriginHeaders({ headers }: IncomingMessage): Record<string, string> {
  const { origin } = headers;
  if (!origin || !isOwnOrigin(LOCAL_NAMES, headers)) return {};
  return {
    'access-control-allow-origin': origin,
    'access-control-allow-credentials': 'true',
    'access-control-allow-methods': 'GET, POST, PUT, DELETE, OPTIONS',
    'access-control-allow-headers': String(headers['access-control-request-headers'] ?? '*'),
    'access-control-expose-headers': `${MAINTENANCE_HEADER}, location`,
    'access-control-max-age': '600',
    vary: 'origin',
  };
}

/**
 * Whether a request may use the test controls. Refuses pages of other sites and other local ports,
 * because the user's browser lets them reach this port.
 */
export function mayControl(request: IncomingMessage): boolean {
  const { origin, host } = request.headers;
  return (
    isLoopback(request.socket.remoteAddress) &&
    isOneOf(LOCAL_NAMES, host) &&
    (!origin || origin === `http://${host}`)
  );
}
