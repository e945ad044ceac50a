import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const challengeInvalidations: MutationUpdaters = {
  // Makes the list stale even if the service returns no challenge, because the user may have joined
  // one on another device.
  createChallenge: stale('challenges'),
};
