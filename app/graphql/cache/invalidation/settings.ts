/*
 * Marks cached data as stale after changes to the user or the organization. Dissolving goes
 * further than one group and makes the whole cache stale.
 */
import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import { globalCacheInvalidationResolver as allStale } from '../globalCacheInvalidationResolver';
import type { MutationUpdaters } from '../updaters/types';

export const settingsInvalidations: MutationUpdaters = {
  inviteToOrganization: stale('organization'),
  dissolveOrganization: allStale,
  updateUser: stale('profile'),
};
