import { getCurrentSession } from './currentSession';

/** For whoever calls back later: once the session has ended, the call does nothing. */
export function forThisSession<Args extends unknown[]>(
  run: (...args: Args) => unknown,
): (...args: Args) => void {
  const session = getCurrentSession();
  return (...args) => {
    if (session === getCurrentSession()) run(...args);
  };
}
