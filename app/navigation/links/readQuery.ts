import { castToGlobalId } from '~/graphql/castToGlobalId';
import type { LinkQuery } from './parseLink';

/**
 * Returns a value from a link's query. Returns undefined if the value is missing, empty or
 * repeated.
 */
export function getText(query: LinkQuery, name: string): string | undefined {
  const value = query[name];
  return typeof value === 'string' && value !== '' ? value : undefined;
}

/** Reads an object's id from a link, in the form that the API expects. */
export const readNodeId = (params: Record<string, string>, name: string): string =>
  castToGlobalId(params[name] ?? '');

export const parseIntegerValue = (value: string | undefined): number | null =>
  value !== undefined && /^\d{1,15}$/.test(value) ? Number(value) : null;

/** Returns the place from which the user opened the link, for analytics. */
export const getEntryPointFromQuery = (query: LinkQuery): string =>
  getText(query, 'entryPoint') ?? 'Deeplink';
