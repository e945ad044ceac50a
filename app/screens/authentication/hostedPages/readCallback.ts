import { CallbackError } from './CallbackError';

/** An empty value is an error too, so the run may be empty. */
const CODE = /\?.*error=([\w*-]*)/;
const DESCRIPTION = /\?.*error_description=([\w*-]+)/;

/** What an address means to an attempt: null for a page of its own, else how the attempt ended. */
export function readCallback(
  url: string,
  redirectUri: string,
): null | { error: CallbackError | null } {
  if (!url.startsWith(redirectUri)) return null;
  const code = CODE.exec(url)?.[1];
  if (code === undefined) return { error: null };
  return { error: new CallbackError(code, DESCRIPTION.exec(url)?.[1] ?? 'N/A') };
}
