import { renewAuthorization } from '~/sso/renewAuthorization';
import { enterMaintenanceMode } from '~/state/slices/session/enterMaintenanceMode';
import { fetchWithTimeout } from './fetchWithTimeout';
import { isInMaintenanceMode } from './isInMaintenanceMode';

const TIMEOUT_MS = 60_000;

interface Options extends RequestInit {
  headers?: Record<string, string>;
}

/**
 * Sends a request and returns the response, whatever its status. If the service refused an outdated
 * access token, sends the request again with the current one.
 */
export async function apiFetch(url: string, options: Options = {}): Promise<Response> {
  const response = await fetchWithTimeout(url, options, TIMEOUT_MS);
  if (isInMaintenanceMode(response)) enterMaintenanceMode();
  const headers = response.status === 401 && (await renewAuthorization(options.headers ?? {}));
  return headers ? apiFetch(url, { ...options, headers }) : response;
}
