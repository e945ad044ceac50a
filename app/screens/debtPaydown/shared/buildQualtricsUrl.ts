/*
 * Adds both parameters, trimmed, to the survey address, and throws if either is blank;
 * `searchParams` handles the escaping.
 */
import { URLS } from '~/config/URLS';

export function buildQualtricsUrl(params: { uid: string; screenname: string }): string {
  const url = new URL(URLS.DEBT_PAYDOWN_SURVEY);
  for (const name of ['uid', 'screenname'] as const) {
    const value = params[name].trim();
    if (!value) throw new Error(`buildQualtricsUrl: ${name} parameter is required`);
    url.searchParams.set(name, value);
  }
  return url.toString();
}
