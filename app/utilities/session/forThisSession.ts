import { getCurrentSession } from './currentSession';

/** Wraps a callback so that it does nothing once the current session has ended. */
export function forThisSession<Args extends unknown[]>(
  run: (...args: Args) => unknown,
): (...args: Args) => void {
  const session = getCurrentSession();
  return (...args) => {
    if (session === getCurrentSession()) run(...args);
  };
}
