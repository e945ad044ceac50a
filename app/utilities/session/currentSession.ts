let session = {};
const listeners = new Set<() => void>();

/**
 * Returns an object that is replaced at each logout. If it has changed since a request began, the
 * user has logged out in the meantime.
 */
export const getCurrentSession = (): object => session;

/** Ends the session at logout. The results of the last user's pending requests are then ignored. */
export function endCurrentSession(): void {
  session = {};
  for (const listener of listeners) listener();
}

/** Calls the listener at each logout. Returns a function that removes the listener. */
export function onSessionEnd(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
