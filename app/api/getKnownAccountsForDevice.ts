import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { sendJson } from './sendJson';

/** The e-mails of the accounts made on this device. Never fails. */
export async function getKnownAccountsForDevice(): Promise<string[]> {
  // Phones without an id share this one, and their users' e-mails with it.
  if (deviceInfo.uniqueId === 'unknown') return [];
  try {
    const response = await sendJson('api/existing-accounts', undefined, { method: 'GET' });
    return ((await response.json()) as { emails?: string[] }).emails ?? [];
  } catch {
    return [];
  }
}
