import { fetchWithTimeout } from '~/api/fetchWithTimeout';

/** Short, because the user has pressed "Try again" and sees no progress during this check. */
const PATIENCE_MS = 3000;

/**
 * Returns whether the service responds but no longer has a screen's code. This happens in a browser
 * tab that was opened before the latest deployment.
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
