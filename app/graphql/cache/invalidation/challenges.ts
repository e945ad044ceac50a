import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const challengeInvalidations: MutationUpdaters = {
  // Reloads the challenges even if the service has created none, because the user may have joined
  // one on another device.
  createChallenge: stale('challenges'),
};
