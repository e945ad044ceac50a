import type { UpdateResolver } from '@urql/exchange-graphcache';

/**
 * Marks all objects of a type as stale. For mutations whose response doesn't say which objects have
 * changed.
 */
export const forgetType =
  (typename: string): UpdateResolver =>
  (_result, _args, cache, { optimistic }) => {
    if (!optimistic) cache.invalidate(typename);
  };
