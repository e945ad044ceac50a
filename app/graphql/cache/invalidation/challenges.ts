import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const challengeInvalidations: MutationUpdaters = {
  // The list also becomes stale if the service returns no challenge. Then the user already has one
  // that this device hasn't loaded.
  createChallenge: stale('challenges'),
};
