import { fasterLoginTraits } from './fasterLoginTraits';

/** Forgets the traits last sent: the next ones may be another user's. */
export function resetFasterLoginTraits(): void {
  fasterLoginTraits.current = { lastSent: null };
}
