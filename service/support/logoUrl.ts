import type { ServiceContext } from '../context.ts';

/**
 * Returns the address of a logo. Uses the host name from the request, because `localhost` would not
 * lead a phone to the service.
 */
export function logoUrl({ headers }: ServiceContext, name: string): string {
  return `http://${headers.host ?? 'localhost:4000'}/static/logos/${name}.svg`;
}
