import type { UpdateResolver } from '@urql/exchange-graphcache';
import { invalidate, type InvalidationGroup } from './invalidate';

/** An updater that makes groups stale once the service has carried the change out. */
export const cacheInvalidatingUpdateResolver =
  (...groups: InvalidationGroup[]): UpdateResolver =>
  (_result, _args, cache, { optimistic }) => {
    if (!optimistic) invalidate(cache, ...groups);
  };
