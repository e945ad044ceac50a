import { fasterLoginTraits } from './fasterLoginTraits';

/** Forgets the traits that were last sent, because the next ones may be another user's. */
export function resetFasterLoginTraits(): void {
  fasterLoginTraits.current = { lastSent: null };
}
