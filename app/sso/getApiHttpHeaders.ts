import { getAccessToken } from './getAccessToken';
import { getCarvolinHttpHeaders } from './getCarvolinHttpHeaders';

/**
 * Returns the headers for a REST request. Waits for a new access token if the old one has expired.
 */
export async function getApiHttpHeaders(): Promise<Record<string, string>> {
  const accessToken = await getAccessToken();
  return {
    ...getCarvolinHttpHeaders(),
    ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
  };
}
