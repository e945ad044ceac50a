let session = {};
const listeners = new Set<() => void>();

/**
 * Returns an object that is replaced at each logout. If it has changed since a request began, the
 * user has logged out in the meantime.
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
