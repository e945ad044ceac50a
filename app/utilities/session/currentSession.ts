let session = {};
const listeners = new Set<() => void>();

/**
 * Returns an object that identifies the time between two logouts. Pending work belongs to the
 * session in which it began. It continues after a sign-in, but ends at the logout, even if the same
 * user returns.
 */
export const getCurrentSession = (): object => session;

/**
 * Ends the session at logout. Work that the last user has started no longer reports its results.
 */
export function endCurrentSession(): void {
  session = {};
  for (const listener of listeners) listener();
}

/** Calls the listener at each logout. The returned function removes it. */
export function onSessionEnd(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
