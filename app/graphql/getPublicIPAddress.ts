import { fetchWithTimeout } from '~/api/fetchWithTimeout';

const ADDRESS_ECHO_SERVICE = 'https://api.ipify.org';

/** Returns the public IP address of this device, or `unknown`. */
export async function getPublicIPAddress(): Promise<string> {
  try {
    const response = await fetchWithTimeout(ADDRESS_ECHO_SERVICE);
    return response.ok ? (await response.text()).trim() : 'unknown';
  } catch {
    return 'unknown';
  }
}
