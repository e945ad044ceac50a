import type { ServiceContext } from '../context.ts';

/** Returns the address of a logo, at the host that the caller used to reach the service. */
export function logoUrl({ headers }: ServiceContext, name: string): string {
  return `http://${headers.host ?? 'localhost:4000'}/static/logos/${name}.svg`;
}
