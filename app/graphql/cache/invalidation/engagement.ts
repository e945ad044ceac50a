import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const engagementInvalidations: MutationUpdaters = {
  // Also when it answers none: then the user has a challenge that this device hasn't seen.
  createChallenge: stale('challenges'),
  approveTransactions: stale('financialReview'),
};
