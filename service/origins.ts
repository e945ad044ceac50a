import type { IncomingMessage } from 'node:http';
import { isOneOf, LOCAL_NAMES } from './ownNames.ts';

export const MAINTENANCE_HEADER = 'x-carvolin-maintenance';

const isLoopback = (address = '') => /^(::ffff:)?127\.|^::1$/.test(address);

export const isOwnOrigin = (names: string[], origin: string) =>
  isOneOf(names, /^http:\/\/(.*)$/.exec(origin)?.[1]);

/** `npm run dev` serves the app from a port of its own. */
export function crossOriginHeaders({ headers }: IncomingMessage): Record<string, string> {
  const { origin } = headers;
  if (!origin || !isOwnOrigin(LOCAL_NAMES, origin)) return {};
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

/** Any page could reach this port through the user's browser, also one on another local port. */
export function mayControl(request: IncomingMessage): boolean {
  const { origin, host } = request.headers;
  return (
    isLoopback(request.socket.remoteAddress) &&
    isOneOf(LOCAL_NAMES, host) &&
    (!origin || origin === `http://${host}`)
  );
}
