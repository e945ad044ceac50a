import { sendJson } from './sendJson';

/** The address that opens the feature-request board for this user, for a few minutes. */
export async function getCannyToken(): Promise<string | undefined> {
  const response = await sendJson('auth/canny/token', undefined, { method: 'GET' });
  return ((await response.json()) as { url?: string }).url;
}
