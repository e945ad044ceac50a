import type { UpdateResolver } from '@urql/exchange-graphcache';

/** For an answer that doesn't say which objects were changed, so that none can be trusted. */
export const forgetType =
  (typename: string): UpdateResolver =>
  (_result, _args, cache, { optimistic }) => {
    if (!optimistic) cache.invalidate(typename);
  };
