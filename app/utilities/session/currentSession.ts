let session = {};
const listeners = new Set<() => void>();

/**
 * Names the time between two log-outs. What is waited for belongs to the time in which the wait
 * began: it goes on through a sign-in, and ends with the log-out, also when the same user comes back.
 */
export const getCurrentSession = (): object => session;

/** From here on, nobody hears of what the last user has begun. */
export function endCurrentSession(): void {
  session = {};
  for (const listener of listeners) listener();
}

/** The answer removes the listener. */
export function onSessionEnd(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
