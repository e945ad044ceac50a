import { getApiUrl } from '~/config/getApiUrl';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';
import { apiFetch } from './apiFetch';

interface Options {
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
}

/**
 * Sends a REST request with the current session and token. Reads both immediately, so the caller
 * can sign the user out without waiting for the response.
 */
export function sendJson(
  path: string,
  body?: unknown,
  { method = 'POST', headers }: Options = {},
): Promise<Response> {
  return apiFetch(getApiUrl(path), {
    method,
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      ...getCarvolinHttpHeaders(),
      ...headers,
    },
    ...(body !== undefined && { body: JSON.stringify(body) }),
  });
}
