import { redactText } from '~/platform/crashReports/redact';

export type LinkQuery = Record<string, string | string[]>;

const BASE = 'velmormoney://';

/**
 * Parses a link. A path such as `/dashboard` becomes a link of the app's own scheme:
 * `velmormoney:///dashboard`.
 */
export function parseLink(url: string): URL {
  try {
    return new URL(url);
  } catch {
    return new URL(url.startsWith('/') ? `${BASE}${url}` : `${BASE}/${url}`);
  }
}

/** Returns the query as a record. A repeated key gets a list, and a key without `=` is left out. */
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

/**
 * Finds secrets in a link that is a parameter of another link. Such a link contains `%3D` instead
 * of `=`, and `%26` instead of `&`.
 */
const SECRET_IN_CARRIED_LINK = /((?:token|code)%3D)(?:(?!%26|%23)[^&#])*/gi;

/** Matches links to an email address or a phone number. Everything after the scheme is personal. */
const CONTACT = /^(\s*(?:mailto|tel|sms):).*/is;

/**
 * Removes secrets and personal data from a link before it is logged, because many people read the
 * logs.
 */
export const maskLink = (url: string): string =>
  redactText(url.replace(CONTACT, '$1(redacted)')).replace(SECRET_IN_CARRIED_LINK, '$1(redacted)');
