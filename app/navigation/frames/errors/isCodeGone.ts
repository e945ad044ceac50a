import { fetchWithTimeout } from '~/api/fetchWithTimeout';

/** The user has pressed "Try again", and sees nothing of this. */
const PATIENCE_MS = 3000;

/**
 * Whether the service answers, but no longer has the code of a screen: in a browser's open tab, another
 * build has taken over since.
 */
export async function isCodeGone(error: unknown): Promise<boolean> {
  const { name, request } = (error ?? {}) as { name?: string; request?: string };
  if (name !== 'AsyncRequireError' || !request) return false;
  try {
    return (await fetchWithTimeout(request, {}, PATIENCE_MS)).status === 404;
  } catch {
    return false;
  }
}
