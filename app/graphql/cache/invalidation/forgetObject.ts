import type { UpdateResolver } from '@urql/exchange-graphcache';
import { invalidateWithParts } from '../invalidateWithParts';

/**
 * Marks the objects whose ids are in the mutation's input as stale, wherever they appear. For
 * mutations that delete objects or return only some of their new values.
 */
export const forgetObject =
  (typename: string): UpdateResolver =>
  (_result, { input }, cache, { optimistic }) => {
    if (optimistic) return;
    for (const id of Object.values(input as Record<string, unknown>).flat()) {
      if (typeof id === 'string') invalidateWithParts(cache, `${typename}:${id}`);
    }
  };
