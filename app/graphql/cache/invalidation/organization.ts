/*
 * Links three mutations to the cached data they make stale: `organization` for inviting and
 * dissolving, `profile` for updating the user.
 */
import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const organizationInvalidations: MutationUpdaters = {
  inviteToOrganization: stale('organization'),
  dissolveOrganization: stale('organization'),
  updateUser: stale('profile'),
};
