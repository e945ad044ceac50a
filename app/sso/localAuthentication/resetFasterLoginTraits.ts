import { fasterLoginTraits } from './fasterLoginTraits';

/**
 * Makes the app report the next user's unlock settings to analytics, even if they are the same as
 * this user's.
 */
export function resetFasterLoginTraits(): void {
  fasterLoginTraits.current = { lastSent: null };
}
