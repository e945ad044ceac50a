import { CallbackError } from './CallbackError';

/** The error’s name may be empty, because `error=` without a value also means an error. */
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
