import { sendJson } from './sendJson';

/**
 * Returns a URL that opens the feature-request board and signs in the current user there. The URL
 * is valid for a few minutes.
 */
export async function getCannyToken(): Promise<string | undefined> {
  const response = await sendJson('auth/canny/token', undefined, { method: 'GET' });
  return ((await response.json()) as { url?: string }).url;
}
