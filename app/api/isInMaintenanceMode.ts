/**
 * Detects maintenance from a response header; a missing response or header counts as false.
 */
interface WithHeaders {
  headers?: { get(name: string): string | null } | null;
}

export function isInMaintenanceMode(response: WithHeaders | null | undefined): boolean {
  return response?.headers?.get('x-carvolin-maintenance') === 'on';
}
