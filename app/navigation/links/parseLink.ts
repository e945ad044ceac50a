import { redactText } from '~/platform/crashReports/redact';

export type LinkQuery = Record<string, string | string[]>;

const BASE = 'velmormoney://';

/** Links may be bare paths: they count as links of the app's own scheme with an empty host. */
export function parseLink(url: string): URL {
  try {
    return new URL(url);
  } catch {
    return new URL(url.startsWith('/') ? `${BASE}${url}` : `${BASE}/${url}`);
  }
}

/** The query as a record; a repeated key gives a list, a key without a value is left out. */
export function parseAndSanitizeQueryString(search: string): LinkQuery {
  const withValues = search
    .replace(/^\?/, '')
    .split('&')
    .filter((pair) => pair.includes('='));
  const values = new URLSearchParams(withValues.join('&'));
  const entries = [...new Set(values.keys())].map((key) => {
    const all = values.getAll(key);
    return [key, all.length === 1 ? all[0]! : all.filter((value) => value !== '')] as const;
  });
  return Object.fromEntries(entries);
}

/** A tracked link carries the link that it leads to in its own query. */
const SECRET_IN_CARRIED_LINK = /((?:token|code)%3D)(?:(?!%26|%23)[^&#])*/gi;

/** All that follows these schemes is somebody's address or number, and a message to them. */
const CONTACT = /^(\s*(?:mailto|tel|sms):).*/is;

/** A link as it may be logged: whoever reads the log must not be able to act for the user. */
export const maskLink = (url: string): string =>
  redactText(url.replace(CONTACT, '$1(redacted)')).replace(SECRET_IN_CARRIED_LINK, '$1(redacted)');
