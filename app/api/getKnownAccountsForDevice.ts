import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { sendJson } from './sendJson';

/** Returns the emails of the accounts that were created on this device. Never fails. */
export async function getKnownAccountsForDevice(): Promise<string[]> {
  // All phones without an id share this value, so they would see each other's emails.
  if (deviceInfo.uniqueId === 'unknown') return [];
  try {
    const response = await sendJson('api/existing-accounts', undefined, { method: 'GET' });
    return ((await response.json()) as { emails?: string[] }).emails ?? [];
  } catch {
    return [];
  }
}
