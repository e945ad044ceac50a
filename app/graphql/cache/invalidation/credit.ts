import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const creditInvalidations: MutationUpdaters = {
  // Net worth says which of its debts the credit report lists.
  enrollVelmorExperianUser: stale('creditScore', 'asset'),
  disenrollVelmorExperianUser: stale('creditScore', 'asset'),
};
