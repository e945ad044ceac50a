import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const creditInvalidations: MutationUpdaters = {
  // The net worth becomes stale, too, because it shows which of its debts are in the credit report.
  enrollVelmorExperianUser: stale('creditScore', 'asset'),
  disenrollVelmorExperianUser: stale('creditScore', 'asset'),
};
