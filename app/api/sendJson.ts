import { getApiUrl } from '~/config/getApiUrl';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';
import { apiFetch } from './apiFetch';

interface Options {
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
}

/**
 * Makes one REST call. It leaves with the session and the token of this very moment, even when
 * the caller ends the session right after.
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
