import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const challengeInvalidations: MutationUpdaters = {
  // Also when it answers none: then the user has a challenge that this device hasn't seen.
  createChallenge: stale('challenges'),
};
