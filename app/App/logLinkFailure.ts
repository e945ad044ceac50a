import { fetchWithTimeout } from '~/api/fetchWithTimeout';
import { getApiUrl } from '~/config/getApiUrl';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';

/** Reports a failed bank link to the service, without waiting for the response. */
export function logLinkFailure(
  sessionId: string | null | undefined,
  properties: Record<string, unknown>,
): void {
  if (!sessionId) return;
  fetchWithTimeout(getApiUrl('api/logLinkFailure'), {
    method: 'PUT',
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      ...getCarvolinHttpHeaders(),
    },
    body: JSON.stringify(properties),
  }).catch(() => undefined);
}
