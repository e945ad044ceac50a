import type { UpdateResolver } from '@urql/exchange-graphcache';

/** Makes a deleted object stale wherever it is listed, by the id in a field of the input. */
export const forgetObject =
  (typename: string, idField: string): UpdateResolver =>
  (_result, { input }, cache, { optimistic }) => {
    const id = (input as Record<string, unknown>)[idField];
    if (!optimistic && typeof id === 'string') cache.invalidate({ __typename: typename, id });
  };
