import { fetchWithTimeout } from '~/api/fetchWithTimeout';

const ADDRESS_ECHO_SERVICE = 'https://api.ipify.org';

/** The address under which this device reaches the internet, or "unknown". */
export async function getPublicIPAddress(): Promise<string> {
  try {
    const response = await fetchWithTimeout(ADDRESS_ECHO_SERVICE);
    return response.ok ? (await response.text()).trim() : 'unknown';
  } catch {
    return 'unknown';
  }
}
