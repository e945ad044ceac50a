import { getAccessToken } from './getAccessToken';
import { getCarvolinHttpHeaders } from './getCarvolinHttpHeaders';

/** The headers of a REST call that is worth waiting for a fresh token. */
export async function getApiHttpHeaders(): Promise<Record<string, string>> {
  const accessToken = await getAccessToken();
  return {
    ...getCarvolinHttpHeaders(),
    ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
  };
}
