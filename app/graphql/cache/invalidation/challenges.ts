import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const challengeInvalidations: MutationUpdaters = {
  // The service creates no challenge if the user has already joined one on another device. The
  // cached list is outdated in that case, too.
  createChallenge: stale('challenges'),
};
