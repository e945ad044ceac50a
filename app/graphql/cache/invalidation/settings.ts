import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const settingsInvalidations: MutationUpdaters = {
  inviteToOrganization: stale('organization'),
  dissolveOrganization: stale('organization'),
  updateUser: stale('profile'),
};
