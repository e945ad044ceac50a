import { fasterLoginTraits } from './fasterLoginTraits';

/**
 * Forgets which unlock settings were last sent to analytics. Otherwise, the next user's settings
 * would not be sent if they are the same.
 */
export function resetFasterLoginTraits(): void {
  fasterLoginTraits.current = { lastSent: null };
}
