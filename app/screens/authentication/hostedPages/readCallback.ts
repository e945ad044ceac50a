import { CallbackError } from './CallbackError';

/**
 * Also matches `error=` without a value, because the sign-in has failed even if the error has no
 * code.
 */
const CODE = /\?.*error=([\w*-]*)/;
const DESCRIPTION = /\?.*error_description=([\w*-]+)/;

/**
 * Reads the result of a sign-in from a URL. Returns null if the sign-in continues,
 * `{ error: null }` if it has succeeded, and otherwise the error.
 */
export function readCallback(
  url: string,
  redirectUri: string,
): null | { error: CallbackError | null } {
  if (!url.startsWith(redirectUri)) return null;
  const code = CODE.exec(url)?.[1];
  if (code === undefined) return { error: null };
  return { error: new CallbackError(code, DESCRIPTION.exec(url)?.[1] ?? 'N/A') };
}
