import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const netWorthInvalidations: MutationUpdaters = {
  deleteAsset: stale('asset'),
  toggleBatchIncludeInNetWorth: stale('asset'),
};
