import { apiFetch } from '~/api/apiFetch';
import { getApiUrl } from '~/config/getApiUrl';
import { getApiHttpHeaders } from '~/sso/getApiHttpHeaders';

/** Sends a request to the place search of the app's own API. */
export async function placeAutocomplete(
  path: string,
  options: RequestInit = {},
): Promise<Response> {
  const apiHeaders = await getApiHttpHeaders();
  const headers = {
    ...(options.headers as Record<string, string> | undefined),
    Accept: 'application/json',
    ...apiHeaders,
  };
  return apiFetch(getApiUrl(`api/place-autocomplete/${path}`), { ...options, headers });
}
