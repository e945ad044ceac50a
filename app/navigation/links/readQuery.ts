import { castToGlobalId } from '~/graphql/castToGlobalId';
import type { LinkQuery } from './parseLink';

/** The one text that a link carries under a name; a repeated value is none. */
export function getText(query: LinkQuery, name: string): string | undefined {
  const value = query[name];
  return typeof value === 'string' && value !== '' ? value : undefined;
}

/** Links name the API's objects by their node ids. */
export const readNodeId = (params: Record<string, string>, name: string): string =>
  castToGlobalId(params[name] ?? '');

export const parseIntegerValue = (value: string | undefined): number | null =>
  value !== undefined && /^\d{1,15}$/.test(value) ? Number(value) : null;

/** Which place of the app, or which message, a funnel began at. */
export const getEntryPointFromQuery = (query: LinkQuery): string =>
  getText(query, 'entryPoint') ?? 'Deeplink';
