import type { UpdateResolver } from '@urql/exchange-graphcache';
import { invalidate, type InvalidationGroup } from './invalidate';

/** Creates a cache updater that marks groups of data as stale once the service has responded. */
export const cacheInvalidatingUpdateResolver =
  (...groups: InvalidationGroup[]): UpdateResolver =>
  (_result, _args, cache, { optimistic }) => {
    if (!optimistic) invalidate(cache, ...groups);
  };
