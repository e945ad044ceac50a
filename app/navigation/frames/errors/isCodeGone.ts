import { fetchWithTimeout } from '~/api/fetchWithTimeout';

/**
 * Whether the service answers, but no longer has the code of a screen: in a browser's open tab, another
 * build has taken over since.
 */
export async function isCodeGone(error: unknown): Promise<boolean> {
  const { name, request } = (error ?? {}) as { name?: string; request?: string };
  if (name !== 'AsyncRequireError' || !request) return false;
  try {
    return (await fetchWithTimeout(request)).status === 404;
  } catch {
    return false;
  }
}
