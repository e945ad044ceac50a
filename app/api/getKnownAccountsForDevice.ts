import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { sendJson } from './sendJson';

/** Returns the email addresses of the users who have signed in on this device. Never throws. */
export async function getKnownAccountsForDevice(): Promise<string[]> {
  // Skips phones without an id. They all send `unknown`, so they would receive each other's email
  // addresses.
  if (deviceInfo.uniqueId === 'unknown') return [];
  try {
    const response = await sendJson('api/existing-accounts', undefined, { method: 'GET' });
    return ((await response.json()) as { emails?: string[] }).emails ?? [];
  } catch {
    return [];
  }
}
