import { sendJson } from './sendJson';

/** The e-mails of the accounts made on this device. Never fails. */
export async function getKnownAccountsForDevice(): Promise<string[]> {
  try {
    const response = await sendJson('api/existing-accounts', undefined, { method: 'GET' });
    return ((await response.json()) as { emails?: string[] }).emails ?? [];
  } catch {
    return [];
  }
}
