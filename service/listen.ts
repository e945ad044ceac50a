import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

const WITHOUT_IPV6 = ['EADDRNOTAVAIL', 'EAFNOSUPPORT'];

function open(receive: RequestListener, port: number, host?: string): Promise<Server> {
  const server = createServer(receive);
  // Phones and browsers reuse connections; closing them early would look like a network failure.
  server.keepAliveTimeout = 65_000;
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen({ port, host }, () => resolve(server));
  });
}

export const portOf = (server: Server): number => (server.address() as AddressInfo).port;

/**
 * Opens one port on both loopback addresses of this machine, or on all of its network interfaces.
 */
export async function listen(
  port: number,
  isOpenToNetwork: boolean,
  receive: RequestListener,
): Promise<Server[]> {
  if (isOpenToNetwork) return [await open(receive, port)];
  const first = await open(receive, port, '127.0.0.1');
  try {
    return [first, await open(receive, portOf(first), '::1')];
  } catch (error) {
    const { code = '' } = error as NodeJS.ErrnoException;
    if (WITHOUT_IPV6.includes(code)) return [first];
    first.close();
    // Another program has this port on `::1`, and would receive some of the requests to
    // "localhost". If `port` is 0, tries another port.
    if (port === 0 && code === 'EADDRINUSE') return listen(port, isOpenToNetwork, receive);
    throw error;
  }
}
