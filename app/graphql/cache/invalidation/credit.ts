import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const creditInvalidations: MutationUpdaters = {
  // Reloads the net worth, too, because its debts refer to accounts in the credit report.
  enrollVelmorExperianUser: stale('creditScore', 'asset'),
  disenrollVelmorExperianUser: stale('creditScore', 'asset'),
};
