import type { UpdateResolver } from '@urql/exchange-graphcache';
import { invalidateWithParts } from '../invalidateWithParts';

/**
 * Makes the objects of a type that the input names stale wherever they are listed: they are gone, or
 * the answer tells only some of what is new about them.
 */
export const forgetObject =
  (typename: string): UpdateResolver =>
  (_result, { input }, cache, { optimistic }) => {
    if (optimistic) return;
    for (const id of Object.values(input as Record<string, unknown>).flat()) {
      if (typeof id === 'string') invalidateWithParts(cache, `${typename}:${id}`);
    }
  };
