import type { ServiceContext } from '../context.ts';

/** Pictures come from the address under which the caller reached the service. */
export function logoUrl({ headers }: ServiceContext, name: string): string {
  return `http://${headers.host ?? 'localhost:4000'}/static/logos/${name}.svg`;
}
